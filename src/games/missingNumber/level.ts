import { createRandom } from '../../base/random';
import { unseenOf } from '../levels/pickByDifficulty';
import type { LevelBuilder } from '../levels/request';
import { scatterNumbers } from '../levels/scatterCells';

export interface MissingNumberLevel {
  /** Row by row. All from 1 to one more than there are cells, but for the missing one. */
  numbersOfRound: number[];
  missingNumberOfRound: number;
  /** The missing one among others that are on the board. */
  options: number[];
  width: number;
  height: number;
}

const mostWrongOptions = 4;

export const buildLevel: LevelBuilder<MissingNumberLevel> = request => {
  const [rows, columns] = request.sizes;
  if (!rows || !columns) throw new RangeError('numbers need rows and columns');
  const numbers = scatterNumbers(rows, columns, request);
  const random = createRandom(request.seed + 1);
  const without = (missing: number) =>
    numbers.map(number => (number === missing ? numbers.length + 1 : number));
  const boards = (request.earlier as readonly MissingNumberLevel[]).map(board =>
    String(board.numbersOfRound),
  );
  const missing = random.pick(unseenOf(numbers, number => boards.includes(String(without(number)))));
  // The greatest one is never missing: among the options it would help to guess.
  const others = numbers.filter(number => number !== missing);
  const wrongOptions = random.shuffle(others).slice(0, Math.min(rows, mostWrongOptions));
  return {
    numbersOfRound: without(missing),
    missingNumberOfRound: missing,
    options: [...wrongOptions, missing],
    width: columns,
    height: rows,
  };
};
