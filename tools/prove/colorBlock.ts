import { createRandom } from '../../src/base/random';
import { buildLevel, type ColorBlockLevel } from '../../src/games/colorBlock/level';
import { type BoardState, directionsOf, isSolved, slide } from '../../src/games/colorBlock/rules';
import { solve } from '../../src/games/colorBlock/solver';
import type { LevelRequest } from '../../src/games/levels/request';
import { type Figures, proveLevels } from './proof';

/** Every board can be cleared, also after moves that lead nowhere. */
export const prove = (count: number) =>
  proveLevels({ game: 'colorBlock', buildLevel, examine, looksOf: ({ flat }) => flat }, count);

const strayMoves = 30;

function examine(level: ColorBlockLevel, { seed }: LevelRequest): string | Figures {
  if (!isCleared(level)) return 'it can’t be cleared';
  const random = createRandom(seed);
  let state: BoardState = level;
  for (let i = 0; i < strayMoves; i++) {
    const index = random.int(level.blocks.length);
    const result = slide(state, index, random.pick(directionsOf(level.blocks[index]!)));
    if (result) state = result.state;
  }
  return isCleared(state) ? { blocks: level.blocks.length } : 'wrong moves can spoil it';
}

function isCleared(start: BoardState): boolean {
  const moves = solve(start) ?? [];
  return isSolved(
    moves.reduce((state, { block, direction }) => slide(state, block, direction)!.state, start),
  );
}
