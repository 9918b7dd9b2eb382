import { buildLevel, type CodeLevel, repetition, symmetry } from '../../src/games/crackTheCode/level';
import type { LevelRequest } from '../../src/games/levels/request';
import { growthOf } from './growth';
import { tryAnew } from './players';
import { type Figures, proveLevels } from './proof';

export const prove = (count: number) =>
  proveLevels({ game: 'crackTheCode', buildLevel, examine, looksOf: ({ number }) => number }, count);

/** To type a digit, and to see it roll away. */
const secondsPerDigit = 0.8;
const pauses = 1.2;

export const growth = growthOf<CodeLevel>({
  game: 'crackTheCode',
  buildLevel,
  size: ({ number }) => number.length,
  careful({ number, duration }, attempt) {
    attempt.spend(pauses + duration / 1000 + secondsPerDigit * number.length);
    attempt.answer(true);
  },
  guesser: ({ number, duration }, attempt, random) =>
    tryAnew(10 ** number.length, pauses + duration / 1000, attempt, random),
});

function examine({ number, duration }: CodeLevel, { sizes: [length] }: LevelRequest): string | Figures {
  if (!/^[1-9]\d*$/.test(number) || number.length !== length) return `code ${number}`;
  return {
    digits: number.length,
    'seconds to remember each': duration / 1000 / number.length,
    '% of the digits that come again': repetition(number) * 100,
    symmetry: symmetry(number),
  };
}
