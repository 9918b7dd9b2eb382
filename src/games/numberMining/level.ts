import type { LevelBuilder } from '../levels/request';
import { scatterNumbers } from '../levels/scatterCells';

export interface NumberMiningLevel {
  /** The number of each gem, row by row. */
  orders: number[];
  width: number;
  height: number;
}

export const buildLevel: LevelBuilder<NumberMiningLevel> = request => {
  const [rows, columns] = request.sizes;
  if (!rows || !columns) throw new RangeError('gems need rows and columns');
  return { orders: scatterNumbers(rows, columns, request), width: columns, height: rows };
};
