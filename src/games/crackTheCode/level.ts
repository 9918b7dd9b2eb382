import { createRandom } from '../../base/random';
import { nearestToDifficulty, unseenOf } from '../levels/pickByDifficulty';
import type { LevelBuilder } from '../levels/request';

export interface CodeLevel {
  /** The code, digit by digit. */
  number: string;
  /** Milliseconds to remember it. */
  duration: number;
  /** Its last digit is typed first. */
  isBackwards: boolean;
  /** Its digits are shown one after the other. */
  isInTurn: boolean;
}

const timePerDigit = 100;
const timeForOne = 900;
/** Among very many, the nearest to a difficulty would always be alike. */
const candidateCount = 50;

/** Sizes: digits, always 1, then 1 for a code that is typed backwards, 1 for one that is shown digit by digit. */
export const buildLevel: LevelBuilder<CodeLevel> = ({ sizes, seed, fraction, tuning, earlier }) => {
  const [length, , backwards, inTurn] = sizes;
  if (!length) throw new RangeError('a code needs digits');
  const random = createRandom(seed);
  const codes = Array.from({ length: candidateCount }, () =>
    Array.from({ length }, (_, i) => random.between(i === 0 ? 1 : 0, 9)).join(''),
  );
  const shown = (earlier as readonly CodeLevel[]).map(({ number }) => number);
  const number = nearestToDifficulty(
    unseenOf(codes, code => shown.includes(code)),
    { repeatingDigits: code => -repetition(code), symmetry: code => -symmetry(code) },
    tuning,
    fraction,
  );
  const isInTurn = inTurn === 1;
  const duration = length * (isInTurn ? timeForOne : length * timePerDigit);
  return { number, duration, isBackwards: backwards === 1, isInTurn };
};

/** The share of digits that are there more than once: fewer things to keep in mind. */
export const repetition = (code: string): number =>
  [...code].filter(digit => code.split(digit).length > 2).length / code.length;

const isMirrored = (code: string) => new Set(code).size > 1 && code === [...code].reverse().join('');

/** 1 for a code that reads the same backwards, and a half for every such piece of an even length. */
export function symmetry(code: string): number {
  let sum = isMirrored(code) ? 1 : 0;
  for (let length = 4; length < code.length; length += 2)
    for (let from = 0; from + length <= code.length; from++)
      if (isMirrored(code.slice(from, from + length))) sum += 0.5;
  return sum;
}
