import { createRandom } from '../../base/random';
import { cellsOfGroup, groupability, strewGroups } from './groupedGrid';
import { pickByDifficulty } from './pickByDifficulty';
import type { LevelRequest } from './request';

/** Cells to be remembered, row by row: side by side where it should be easy, far apart where it should be hard. */
export function scatterCells(
  rows: number,
  columns: number,
  count: number,
  { seed, fraction, tuning }: LevelRequest,
): number[] {
  const random = createRandom(seed);
  const grid = pickByDifficulty(
    () => strewGroups({ rows, columns, groups: 1, cellsPerGroup: count }, random),
    { groupability: candidate => -groupability(candidate) },
    tuning,
    fraction,
  );
  return cellsOfGroup(grid, 0);
}
