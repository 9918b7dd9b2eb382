import { createRandom, type Random } from '../../src/base/random';
import type { LevelRequest } from '../../src/games/levels/request';
import { buildLevel, type HanoiLevel } from '../../src/games/towersOfHanoi/level';
import { applyMove, fits, isSolved, type Move, type Rod } from '../../src/games/towersOfHanoi/rules';
import { wayHome } from '../../src/games/towersOfHanoi/wayHome';
import { growthOf } from './growth';
import { type Figures, proveLevels } from './proof';

/** Every board can be solved by legal moves, and isn't solved from the start. */
export const prove = (count: number) =>
  proveLevels({ game: 'towersOfHanoi', buildLevel, examine, looksOf: ({ rods }) => rods }, count);

/** Who has moved rings about for so long gives up. */
const patience = 100;
const secondsPerMove = 1.5;

export const growth = growthOf<HanoiLevel>({
  game: 'towersOfHanoi',
  buildLevel,
  size: ({ rods }) => rods.flat().length,
  careful({ rods }, attempt) {
    attempt.spend(secondsPerMove * wayHome(rods).length);
    attempt.answer(true);
  },
  guesser({ rods }, attempt, random) {
    if (isSolvedAtRandom(rods, random)) attempt.answer(true);
    else attempt.giveUp();
  },
  isForgiving: true,
});

function examine({ rods }: HanoiLevel, { seed }: LevelRequest): string | Figures {
  const rings = rods.flat().sort((a, b) => a - b);
  if (rings.some((ring, i) => ring !== i + 1)) return `rings ${rings}`;
  if (rods.some(rod => rod.some((ring, i) => i > 0 && ring > rod[i - 1]!)))
    return 'a ring lies on a smaller one';
  const way = wayHome(rods);
  let board: readonly Rod[] = rods;
  for (const move of way) {
    if (!fits(board, move)) return 'the way home is not legal';
    board = applyMove(board, move);
  }
  if (way.length === 0 || !isSolved(board)) return 'the way home does not solve it';
  return {
    rings: rings.length,
    moves: way.length,
    '% solved by 100 moves at random': isSolvedAtRandom(rods, createRandom(seed)) ? 100 : 0,
  };
}

const directions: Move[] = [0, 1, 2].flatMap(from => [0, 1, 2].map(to => ({ from, to })));

function isSolvedAtRandom(rods: readonly Rod[], random: Random): boolean {
  let board = rods;
  for (let moved = 0; moved < patience; moved++) {
    board = applyMove(board, random.pick(directions.filter(move => fits(board, move))));
    if (isSolved(board)) return true;
  }
  return false;
}
