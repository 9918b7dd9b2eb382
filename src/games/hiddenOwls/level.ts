import type { LevelBuilder } from '../levels/request';
import { scatterCells } from '../levels/scatterCells';

export interface OwlsLevel {
  /** The cells with an owl, row by row. */
  filledTiles: number[];
  width: number;
  height: number;
}

export const buildLevel: LevelBuilder<OwlsLevel> = request => {
  const [rows, columns, owls] = request.sizes;
  if (!rows || !columns || !owls) throw new RangeError('a board of owls needs rows, columns and owls');
  return { filledTiles: scatterCells(rows, columns, owls, request), width: columns, height: rows };
};
