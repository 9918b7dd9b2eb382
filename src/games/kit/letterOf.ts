const letters = 26;

/** Names one of many pictures for who can't see them: equal letters, equal pictures. */
export function letterOf(picture: number): string {
  const last = String.fromCharCode(65 + (picture % letters));
  return picture < letters ? last : letterOf(Math.floor(picture / letters) - 1) + last;
}
