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

interface Segment {
  before: string;
  /** Missing where there are no parentheses. */
  inside: string | undefined;
}

/**
 * The segments of a list of ranges, each cut into what stands before and in its parentheses. Some settings put the
 * levels first, "0:10(60)-10:50(90)", others the value, "0.2(0:10)-0.5(10:50)".
 */
export function segmentsOf(text: string): Segment[] {
  return text.split('-').map(segment => {
    const [, before = '', inside] = /^\s*([^(]*?)\s*(?:\(([^)]*)\)\s*)?$/.exec(segment) ?? [];
    return { before, inside };
  });
}

/** Reads "0:10" as the levels 0 to 9. Anything else is none. */
export function levelsIn(text: string | undefined): LevelRange | undefined {
  const [, start, end] = /^\s*(\d+)\s*:\s*(\d+)\s*$/.exec(text ?? '') ?? [];
  return start === undefined ? undefined : { startLevel: Number(start), endLevel: Number(end) };
}

/** Takes numbers that were written as text, too. Anything else is 0. */
export function lenientInt(value: unknown): number {
  if (typeof value === 'number') return Math.trunc(value);
  return typeof value === 'string' && /^\s*([+-]?\d+|0x[\da-f]+)\s*$/i.test(value) ? Number(value) : 0;
}
