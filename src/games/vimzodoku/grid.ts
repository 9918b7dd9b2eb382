/** A square board. Cells are counted row by row from the top left. */
export interface Grid {
  readonly boardSize: number;
  /** For each cell the colour region it belongs to, from 0. */
  readonly regions: ArrayLike<number>;
}

export function cellsTouch(size: number, a: number, b: number): boolean {
  return (
    a !== b &&
    Math.abs(Math.floor(a / size) - Math.floor(b / size)) <= 1 &&
    Math.abs((a % size) - (b % size)) <= 1
  );
}

/** Whether a queen on one of the cells keeps queens off the other. */
export function attacks({ boardSize: size, regions }: Grid, a: number, b: number): boolean {
  return (
    a !== b &&
    (Math.floor(a / size) === Math.floor(b / size) ||
      a % size === b % size ||
      regions[a] === regions[b] ||
      cellsTouch(size, a, b))
  );
}

/** The cells above, below, left and right, as far as they are on the board. */
export function sideNeighbours(size: number, cell: number): number[] {
  const column = cell % size;
  const found: number[] = [];
  if (cell >= size) found.push(cell - size);
  if (cell < size * (size - 1)) found.push(cell + size);
  if (column > 0) found.push(cell - 1);
  if (column < size - 1) found.push(cell + 1);
  return found;
}
