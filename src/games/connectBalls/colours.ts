/** One for each pair, in the order of the first ball from the top left. */
export const ballColours = [
  '#7295ff',
  '#00d315',
  '#ffd84f',
  '#ff4f8e',
  '#ff4242',
  '#4fffca',
  '#ff7d1e',
  '#ff8f8f',
  '#aa20ff',
  '#8b4513',
  '#808080',
  '#000080',
  '#008080',
  '#32cd32',
  '#800000',
  '#4b0082',
  '#ff7f50',
] as const;

export const colourOf = (line: number): string => ballColours[line % ballColours.length]!;
