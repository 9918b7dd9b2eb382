import { sideNeighbours } from '../levels/groupedGrid';
import type { Point } from './geometry';

/** Cells from one ball to the other, each beside the next. Cells are counted row by row. */
export type Route = readonly number[];

export interface ConnectBallsLevel {
  readonly width: number;
  readonly height: number;
  /** For each pair of balls a line that joins them. Together they solve the board. */
  readonly lines: readonly Route[];
}

/** All places on the board are measured in cells from its top left corner. */
export const centreOf = (cell: number, width: number): Point => ({
  x: (cell % width) + 0.5,
  y: Math.floor(cell / width) + 0.5,
});

/** A shortest way from cell to cell around all balls. */
export function findRoute(
  { width, height }: { width: number; height: number },
  start: number,
  end: number,
  balls: ReadonlySet<number>,
): Route | undefined {
  const previous = new Map([[start, start]]);
  for (const cell of previous.keys()) {
    if (cell === end) return trace(previous, end);
    for (const next of sideNeighbours(cell, height, width)) {
      if (!previous.has(next) && (next === end || !balls.has(next))) previous.set(next, cell);
    }
  }
  return undefined;
}

function trace(previous: ReadonlyMap<number, number>, end: number): Route {
  const route = [end];
  for (let cell = end; previous.get(cell) !== cell; ) {
    cell = previous.get(cell)!;
    route.push(cell);
  }
  return route.reverse();
}
