import { levelTimeLimit } from '../../src/config/levels';
import type { LevelRequest } from '../../src/games/levels/request';
import { buildLevel, type PairsLevel } from '../../src/games/matchThePair/level';
import { type Figures, proveLevels, type Report } from './proof';

const rounds = 5;
/** To tap two cards and see that they differ, for fast fingers. */
const secondsPerTry = 1.2;

/** Everything is there exactly twice, and who remembers nothing runs out of time. */
export const prove = (count: number): Report =>
  proveLevels({ game: 'matchThePair', buildLevel, examine, looksOf: level => level.elements }, count);

function examine(
  { elements, width, height }: PairsLevel,
  { sizes, difficulty, level }: LevelRequest,
): string | Figures {
  if (height !== sizes[0] || width !== sizes[1]) return `${height} rows and ${width} columns`;
  if (elements.length !== width * height) return `${elements.length} cards`;
  const uneven = elements.find(thing => elements.filter(other => other === thing).length !== 2);
  if (uneven) return `${uneven} is not there twice`;
  const pairs = elements.length / 2;
  const beside = elements.filter(
    (thing, card) => ((card + 1) % width && elements[card + 1] === thing) || elements[card + width] === thing,
  );
  // With k pairs left, one try in 2k − 1 succeeds by chance.
  const seconds = rounds * pairs ** 2 * secondsPerTry;
  return {
    pairs,
    '% of pairs side by side': (100 * beside.length) / pairs,
    'time without memory, as % of the allowed':
      (100 * seconds) / levelTimeLimit('matchThePair', difficulty, level),
  };
}
