import type { LevelBuilder } from '../levels/request';
import { scatterCells } from '../levels/scatterCells';

export interface FirefliesLevel {
  /** The cells that light up, row by row, which is also the order of their lights. */
  filledTiles: number[];
  /** Stretches the time of each light; 1 is the slowest. */
  wingSpeed: number;
  width: number;
  height: number;
}

export const buildLevel: LevelBuilder<FirefliesLevel> = request => {
  const { sizes, tuning, fraction } = request;
  const [rows, columns, lights] = sizes;
  if (!rows || !columns || !lights) throw new RangeError('fireflies need rows, columns and lights');
  const haste = typeof tuning.wingSpeed === 'number' ? tuning.wingSpeed : 0;
  return {
    filledTiles: scatterCells(rows, columns, lights, request),
    wingSpeed: 1 - fraction * haste,
    width: columns,
    height: rows,
  };
};
