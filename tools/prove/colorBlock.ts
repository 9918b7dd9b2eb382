import { createRandom, type Random } from '../../src/base/random';
import { buildLevel, type ColorBlockLevel } from '../../src/games/colorBlock/level';
import { type BoardState, directionsOf, isSolved, slide } from '../../src/games/colorBlock/rules';
import { rushOut } from '../../src/games/colorBlock/rush';
import { type Move, solve } from '../../src/games/colorBlock/solver';
import type { LevelRequest } from '../../src/games/levels/request';
import { growthOf } from './growth';
import { type Figures, proveLevels } from './proof';

/** Every board can be cleared, also after moves that lead nowhere. */
export const prove = (count: number) =>
  proveLevels({ game: 'colorBlock', buildLevel, examine, looksOf: ({ flat }) => flat }, count);

const strayMoves = 30;

const countLeft = ({ blocks }: BoardState) => blocks.filter(({ indexes }) => indexes.length > 0).length;

/** To plan a move, and to make it. */
const secondsPerMove = 1;

export const growth = growthOf<ColorBlockLevel>({
  game: 'colorBlock',
  buildLevel,
  size: ({ blocks }) => blocks.length,
  careful(level, attempt) {
    attempt.spend(secondsPerMove * solve(level)!.length);
    for (const _ of level.blocks) attempt.answer(true);
  },
  guesser(level, attempt, random) {
    let state: BoardState = level;
    while (!isSolved(state) && !attempt.isOver) {
      const next = moveAtRandom(state, random);
      attempt.spend(0.4);
      if (next === state) attempt.answer(false);
      else if (countLeft(next) < countLeft(state)) attempt.answer(true);
      state = next;
    }
  },
});

function examine(level: ColorBlockLevel, { seed }: LevelRequest): string | Figures {
  const moves = solve(level);
  if (!moves || !isCleared(level, moves)) return 'it can’t be cleared';
  const random = createRandom(seed);
  let state: BoardState = level;
  for (let i = 0; i < strayMoves; i++) state = moveAtRandom(state, random);
  if (!isCleared(state, solve(state) ?? [])) return 'wrong moves can spoil it';
  const { free, stuck } = rushOut(level);
  const { length } = level.blocks;
  return {
    blocks: length,
    'blocks that can leave at once': free,
    '% cleared by sending out what can leave': stuck === 0 ? 100 : 0,
    'preparing moves': moves.length - length,
    'moves of somebody who doesn’t think': countRandomMoves(level, random),
  };
}

function isCleared(start: BoardState, moves: readonly Move[]): boolean {
  return isSolved(
    moves.reduce((state, { block, direction }) => slide(state, block, direction)!.state, start),
  );
}

function moveAtRandom(state: BoardState, random: Random): BoardState {
  const open = [...state.blocks.keys()].filter(block => state.blocks[block]!.indexes.length > 0);
  if (open.length === 0) return state;
  const block = random.pick(open);
  return slide(state, block, random.pick(directionsOf(state.blocks[block]!)))?.state ?? state;
}

function countRandomMoves(start: BoardState, random: Random): number {
  let moves = 0;
  for (let state = start; !isSolved(state) && moves < 2000; moves++) state = moveAtRandom(state, random);
  return moves;
}
