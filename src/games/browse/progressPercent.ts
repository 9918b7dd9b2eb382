/** From 1 to 100. Whoever has reached the last level has reached the end; nobody else sees 100. */
export function progressPercent(levelIndex: number, levelCount: number): number {
  const percent = ((levelIndex + 1) * 100) / levelCount;
  return percent >= 99 && percent < 100 ? 99 : Math.min(100, Math.ceil(percent));
}
