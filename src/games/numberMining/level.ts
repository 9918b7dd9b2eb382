import { createRandom, type Random } from '../../base/random';
import type { LevelBuilder } from '../levels/request';
import { scatterNumbers } from '../levels/scatterCells';

export interface NumberMiningLevel {
  /** The number of each gem, row by row. */
  orders: number[];
  /** What is carved on each gem: its number, or a sum that gives it. */
  carvings: string[];
  width: number;
  height: number;
  /** So many gems are taken from memory: when no more are left, the lamp goes out. */
  unlit: number;
}

/** What is taken away stays so small that nobody needs paper. */
const mostTaken = 5;

/** Sizes: rows, columns, how many of a hundred gems show a sum, how many are taken in the dark. */
export const buildLevel: LevelBuilder<NumberMiningLevel> = request => {
  const [rows, columns, sums = 0, unlit = 0] = request.sizes;
  if (!rows || !columns) throw new RangeError('gems need rows and columns');
  const orders = scatterNumbers(rows, columns, request);
  const random = createRandom(request.seed);
  // Everybody sees at once where it begins.
  const summed = random.shuffle(orders.filter(number => number > 1));
  summed.length = Math.min(summed.length, Math.round((orders.length * sums) / 100));
  const carvings = orders.map(number => (summed.includes(number) ? sumFor(number, random) : String(number)));
  return { orders, carvings, width: columns, height: rows, unlit };
};

function sumFor(number: number, random: Random): string {
  const change = random.between(1, Math.min(number - 1, mostTaken));
  return random.int(2) ? `${number - change}+${change}` : `${number + change}-${change}`;
}
