import { buildLevel, type CodeLevel, repetition, symmetry } from '../../src/games/crackTheCode/level';
import type { LevelRequest } from '../../src/games/levels/request';
import { type Figures, proveLevels } from './proof';

export const prove = (count: number) =>
  proveLevels({ game: 'crackTheCode', buildLevel, examine, looksOf: ({ number }) => number }, count);

function examine({ number, duration }: CodeLevel, { sizes: [length] }: LevelRequest): string | Figures {
  if (!/^[1-9]\d*$/.test(number) || number.length !== length) return `code ${number}`;
  return {
    digits: number.length,
    'seconds to remember each': duration / 1000 / number.length,
    '% of the digits that come again': repetition(number) * 100,
    symmetry: symmetry(number),
  };
}
