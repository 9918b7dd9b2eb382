import type { Difficulty } from '../../base/games';
import { createRandom } from '../../base/random';
import { nearestToDifficulty, type Scores } from '../levels/pickByDifficulty';
import type { LevelBuilder } from '../levels/request';
import { type Gate, gatesOf } from './gates';
import { strewBlocks } from './generator';
import type { BoardState } from './rules';
import { rushOut } from './rush';
import { solve } from './solver';

export interface ColorBlockLevel extends BoardState {
  /** The colour on each cell, row by row. */
  readonly flat: readonly (number | null)[];
}

const candidateCount = 500;
const fewestColours = 3;
/** How many of the fullest boards to look at where hardly any has as many blocks as are asked for. */
const fullestCount = 100;
/** The boards with the fewest free blocks, among those where no block must make way. */
const tightestShare = 0.2;
/** From this level on all boards need a preparing move, up to it ever more of them. */
const calmLevels: Record<Difficulty, number> = { easy: 120, medium: 50, hard: 15 };

/**
 * A board with the wanted number of blocks that can be solved, but not by sending out whatever can leave, or at least
 * with few blocks that can. Of those comes the one nearest to the wanted difficulty.
 */
export const buildLevel: LevelBuilder<ColorBlockLevel> = request => {
  const { sizes, tuning, fraction, seed, level, difficulty } = request;
  const [rows = 4, cols = 4, count = 5, colours = 4] = sizes;
  const random = createRandom(seed);
  const size = { rows, cols };
  const gates = gatesOf(size);
  const boards = Array.from({ length: candidateCount }, () =>
    strewBlocks(size, gates, count, Math.max(fewestColours, colours), random),
  ).sort((one, other) => other.blocks.length - one.blocks.length);
  const exact = boards.filter(({ blocks }) => blocks.length === count).length;
  const fullest = boards.slice(0, Math.max(exact, fullestCount)).map(board => ({ board, ...rushOut(board) }));
  const wanted = fullest.slice(0, exact || fullestCount).sort((one, other) => one.free - other.free);
  const direct = wanted.filter(({ stuck }) => stuck === 0);
  const tightest = direct.slice(0, Math.ceil(direct.length * tightestShare));

  const isCalm = level <= random.int(calmLevels[difficulty]);
  const winding = isCalm ? [] : [wanted, fullest].map(group => group.filter(({ stuck }) => stuck > 0));
  for (const group of [...winding, tightest, wanted]) {
    const board = firstSolvable(
      group.map(({ board }) => board),
      gates,
      tuning,
      fraction,
    );
    if (board) return { flat: coloursOf(board), ...board };
  }
  throw new Error(`no board of ${sizes.join(':')} can be solved`);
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
