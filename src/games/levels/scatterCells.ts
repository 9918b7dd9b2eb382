import { createRandom } from '../../base/random';
import { cellsOfGroup, type GroupedGrid, groupability, strewGroups } from './groupedGrid';
import { pickByDifficulty } from './pickByDifficulty';
import type { LevelRequest } from './request';

/** Cells to be remembered, row by row: side by side where it should be easy, far apart where it should be hard. */
export const scatterCells = (rows: number, columns: number, count: number, request: LevelRequest): number[] =>
  cellsOfGroup(scatter(rows, columns, count, request), 0);

/** A number for each cell, from 1 on: neighbours follow each other more often where it should be easy. */
export const scatterNumbers = (rows: number, columns: number, request: LevelRequest): number[] =>
  scatter(rows, columns, rows * columns, request).cells.map(cell => cell!.place);

function scatter(
  rows: number,
  columns: number,
  cellsPerGroup: number,
  { seed, fraction, tuning }: LevelRequest,
): GroupedGrid {
  const random = createRandom(seed);
  return pickByDifficulty(
    () => strewGroups({ rows, columns, groups: 1, cellsPerGroup }, random),
    { groupability: candidate => -groupability(candidate) },
    tuning,
    fraction,
  );
}
