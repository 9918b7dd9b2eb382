import { type Difficulty, difficulties } from '../base/games';
import { asNumber, isRecord } from '../base/read';
import { type LevelRange, segmentsOf } from './levelRanges';
import { inLowerCase } from './records';

export interface LevelTimeRange extends LevelRange {
  timeInSeconds: number;
}

/** Sizes and counts of a game's level, and the levels they are for: [from, up to]. Without a range, none. */
export interface LevelRule {
  sizes: readonly number[];
  range: readonly number[];
}

export const defaultTimeInSeconds = 60;

const wholeNumber = (text: string, otherwise: number) =>
  /^\s*\d+\s*$/.test(text) ? Number(text) : otherwise;

function integerOf(value: unknown): number {
  const number = typeof value === 'string' ? wholeNumber(value, Number.NaN) : value;
  if (!Number.isInteger(number)) throw new TypeError(`${value} is no whole number`);
  return number as number;
}

const integersIn = (text: string) => text.split(':').map(integerOf);

/** What can't be read of one difficulty leaves the others alone. */
function listPerDifficulty<T>(value: unknown, read: (given: unknown) => T[]): Record<Difficulty, T[]> {
  const given = inLowerCase(value);
  const listFor = (difficulty: Difficulty) => {
    try {
      return read(given[difficulty]);
    } catch {
      return [];
    }
  };
  return { easy: listFor('easy'), medium: listFor('medium'), hard: listFor('hard') };
}

/** Reads "0:130(60)-130:1369(90)". A broken segment is left out. */
function parseLevelTimeRanges(text: string): LevelTimeRange[] {
  return segmentsOf(text).flatMap(({ before, inside }) => {
    const [start, end, ...more] = before.split(':');
    if (inside === undefined || end === undefined || more.length > 0) return [];
    return [
      {
        startLevel: wholeNumber(start!, 0),
        endLevel: wholeNumber(end, 0),
        timeInSeconds: wholeNumber(inside, defaultTimeInSeconds),
      },
    ];
  });
}

function timeRangeOf(value: unknown): LevelTimeRange {
  if (!isRecord(value)) throw new TypeError('a time range is an object');
  return {
    startLevel: integerOf(value.startLevel ?? 0),
    endLevel: integerOf(value.endLevel ?? 0),
    timeInSeconds: integerOf(value.timeInSeconds ?? defaultTimeInSeconds),
  };
}

export const parseTimeParams = (value: unknown) =>
  listPerDifficulty(value, given => {
    if (typeof given === 'string') return parseLevelTimeRanges(given);
    return Array.isArray(given) ? given.map(timeRangeOf) : [];
  });

/**
 * Reads "4:2(0:3)-4:1(3:10)", a list of size lists or of rules, or an object from sizes to range.
 * Throws where a number is none.
 */
export function parseIndexRules(value: unknown): LevelRule[] {
  if (typeof value === 'string') {
    return segmentsOf(value).map(({ before, inside }) => ({
      sizes: integersIn(before),
      range: inside === undefined ? [] : integersIn(inside),
    }));
  }
  if (Array.isArray(value)) {
    return value.map(rule => {
      const { sizes, range }: Record<string, unknown> = isRecord(rule) ? rule : { sizes: rule };
      if (!Array.isArray(sizes)) throw new TypeError('sizes are a list');
      return { sizes: sizes.map(integerOf), range: rangeOf(range) };
    });
  }
  if (!isRecord(value)) return [];
  return Object.entries(value)
    .filter(([sizes]) => sizes.includes(':'))
    .map(([sizes, range]) => ({ sizes: integersIn(sizes), range: rangeOf(range) }));
}

function rangeOf(value: unknown): number[] {
  if (Array.isArray(value)) return value.map(integerOf);
  return typeof value === 'string' && value.includes(':') ? integersIn(value) : [];
}

/** Rules for each difficulty, or one set of rules for all three. */
export function parseLevelConfigByDifficulty(value: unknown): Record<Difficulty, LevelRule[]> {
  const isPerDifficulty =
    isRecord(value) &&
    Object.keys(inLowerCase(value)).every(key => (difficulties as readonly string[]).includes(key));
  if (isPerDifficulty) return listPerDifficulty(value, parseIndexRules);
  const rules = parseIndexRules(value);
  return { easy: rules, medium: rules, hard: rules };
}

export type Bounds = readonly [low: number, high: number];

/** Reads "[0.3, 0.6]" or a list. Fewer than two numbers mean the whole span. */
function boundsOf(value: unknown): Bounds {
  const given: unknown[] =
    typeof value === 'string'
      ? value.replace(/[[\]]/g, '').split(',').map(Number)
      : Array.isArray(value)
        ? value
        : [];
  if (given.length < 2) return [0, 1];
  return [asNumber(given[0]) ?? 0, asNumber(given[1]) ?? 0];
}

export function parseDifficultyRanges(value: unknown): Record<Difficulty, Bounds> {
  const { easy, medium, hard } = inLowerCase(value);
  return { easy: boundsOf(easy), medium: boundsOf(medium), hard: boundsOf(hard) };
}
