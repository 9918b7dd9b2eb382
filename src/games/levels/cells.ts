/** A point on a board, or a vector. */
export interface Point {
  readonly x: number;
  readonly y: number;
}

export const distance = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);

// Boards number their cells from 0, row by row.

export const rowOf = (cell: number, columns: number): number => Math.floor(cell / columns);
export const columnOf = (cell: number, columns: number): number => cell % columns;

/** In cells: the middle of the first one is at 0.5, 0.5. */
export const middleOf = (cell: number, columns: number): Point => ({
  x: columnOf(cell, columns) + 0.5,
  y: rowOf(cell, columns) + 0.5,
});
