import { createRandom } from '../../base/random';
import { nearestToDifficulty, type Scores } from '../levels/pickByDifficulty';
import type { LevelBuilder } from '../levels/request';
import { type Gate, gatesOf } from './gates';
import { strewBlocks } from './generator';
import type { BoardState } from './rules';
import { solve } from './solver';

export interface ColorBlockLevel extends BoardState {
  /** The colour on each cell, row by row. */
  readonly flat: readonly (number | null)[];
}

const candidateCount = 500;
const fewestColours = 3;
/** How many are left to choose from where more blocks are asked for than fit. */
const fullestCount = 25;

/** The board nearest to the wanted difficulty among those with the wanted number of blocks that can be solved. */
export const buildLevel: LevelBuilder<ColorBlockLevel> = ({ sizes, tuning, fraction, seed }) => {
  const [rows = 4, cols = 4, count = 5, colours = 4] = sizes;
  const random = createRandom(seed);
  const size = { rows, cols };
  const gates = gatesOf(size);
  const boards = Array.from({ length: candidateCount }, () =>
    strewBlocks(size, gates, count, Math.max(fewestColours, colours), random),
  ).sort((one, other) => other.blocks.length - one.blocks.length);

  const exact = boards.filter(({ blocks }) => blocks.length === count).length;
  const suitable = boards.splice(0, exact || fullestCount);
  const board =
    firstSolvable(suitable, gates, tuning, fraction) ?? firstSolvable(boards, gates, tuning, fraction);
  if (!board) throw new Error(`no board of ${sizes.join(':')} can be solved`);
  return { flat: coloursOf(board), ...board };
};

function firstSolvable(
  boards: BoardState[],
  gates: readonly Gate[],
  weights: Readonly<Record<string, unknown>>,
  fraction: number,
): BoardState | undefined {
  const scores: Scores<BoardState> = {
    complexity: board => -crowdedness(board, gates),
    dimension: board => -meanLength(board),
  };
  while (boards.length > 0) {
    const board = nearestToDifficulty(boards, scores, weights, fraction);
    if (solve(board)) return board;
    boards.splice(boards.indexOf(board), 1);
  }
  return undefined;
}

function coloursOf({ rows, cols, blocks }: BoardState): (number | null)[] {
  const colours = Array.from<number | null>({ length: rows * cols }).fill(null);
  for (const { type, indexes } of blocks) for (const cell of indexes) colours[cell] = type;
  return colours;
}

const meanLength = ({ blocks }: BoardState): number =>
  blocks.reduce((sum, { indexes }) => sum + indexes.length, 0) / Math.max(1, blocks.length);

/** How full the lines are whose gates take as many colours as there are kinds of cells in them. */
function crowdedness(board: BoardState, gates: readonly Gate[]): number {
  const colours = coloursOf(board);
  const scores = gates.map(({ line }, gate): number => {
    const kinds = new Set(line.map(cell => colours[cell]));
    if (kinds.size !== board.gates[gate]!.length) return 0;
    return line.filter(cell => colours[cell] !== null).length / line.length;
  });
  return scores.reduce((sum, score) => sum + score, 0) / scores.length;
}
