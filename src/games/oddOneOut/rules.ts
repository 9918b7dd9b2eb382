import type { OddOneOutLevel } from './level';

/** The other cell with the same person; nothing for the odd one out. */
export function doubleOf({ elements }: OddOneOutLevel, cell: number): number | undefined {
  const other = elements.findIndex((person, index) => index !== cell && person === elements[cell]);
  return other === -1 ? undefined : other;
}

export const oddCell = (level: OddOneOutLevel): number =>
  level.elements.findIndex((_, cell) => doubleOf(level, cell) === undefined);
