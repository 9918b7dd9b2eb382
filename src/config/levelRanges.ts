/** The levels from `startLevel` up to, but without, `endLevel`, counted from 0. */
export interface LevelRange {
  startLevel: number;
  endLevel: number;
}

/** The first of the ranges that holds a level. */
export function rangeAt<Range extends LevelRange>(
  ranges: readonly Range[],
  level: number,
): Range | undefined {
  return ranges.find(({ startLevel, endLevel }) => startLevel <= level && level < endLevel);
}

/** Takes numbers that were written as text, too. Anything else is 0. */
export function lenientInt(value: unknown): number {
  if (typeof value === 'number') return Math.trunc(value);
  return typeof value === 'string' && /^\s*([+-]?\d+|0x[\da-f]+)\s*$/i.test(value) ? Number(value) : 0;
}
