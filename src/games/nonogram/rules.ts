import { countBits } from '../../base/bits';
import type { Picture } from './level';
import { commonCells, lineCodeOf } from './lines';

/** A `wrong` cell was marked wrongly by the player and then put right by the game. */
export type NonogramTileState = 'empty' | 'filled_correct' | 'filled_wrong' | 'cross_correct' | 'cross_wrong';
export type NonogramTapMode = 'fill' | 'cross';

/** A row from left to right, or a column from top to bottom. */
export interface Line {
  readonly cells: readonly number[];
  readonly clue: readonly number[];
}

export interface NonogramPuzzle {
  readonly size: number;
  /** True where a cell belongs to the picture, row by row. */
  readonly solution: readonly boolean[];
  readonly rows: readonly Line[];
  readonly columns: readonly Line[];
}

type Cells = readonly NonogramTileState[];

export function openPuzzle({ rows }: Pick<Picture, 'rows'>): NonogramPuzzle {
  const size = rows.length;
  const solution = [...rows.join('')].map(letter => letter < 'a');
  const numbers = Array.from({ length: size }, (_, i) => i);
  const lineOf = (cells: readonly number[]): Line => ({
    cells,
    clue: lineCodeOf(cells.map(cell => solution[cell]!)),
  });
  return {
    size,
    solution,
    rows: numbers.map(row => lineOf(numbers.map(column => row * size + column))),
    columns: numbers.map(column => lineOf(numbers.map(row => row * size + column))),
  };
}

export const isFilled = (state: NonogramTileState | undefined) => state?.startsWith('filled') ?? false;

/** Marks an empty cell. A wrong mark is put right at once, so that what is kept is always true. */
export function markCell(puzzle: NonogramPuzzle, cells: Cells, cell: number, mode: NonogramTapMode): Cells {
  const belongs = puzzle.solution[cell]!;
  const verdict = belongs === (mode === 'fill') ? 'correct' : 'wrong';
  const marked = cells.with(cell, `${belongs ? 'filled' : 'cross'}_${verdict}`);
  return autoCrossCompletedLines(puzzle, marked, cell);
}

/** Crosses what is left of the cell's column and row where they have all that belongs to them. */
function autoCrossCompletedLines(puzzle: NonogramPuzzle, cells: Cells, cell: number): Cells {
  const { size, solution, rows, columns } = puzzle;
  const crossed = [...cells];
  for (const line of [columns[cell % size]!, rows[Math.floor(cell / size)]!]) {
    if (line.cells.some(other => solution[other] !== isFilled(cells[other]))) continue;
    for (const other of line.cells) if (crossed[other] === 'empty') crossed[other] = 'cross_correct';
  }
  return crossed;
}

export const isSolved = ({ solution }: NonogramPuzzle, cells: Cells): boolean =>
  solution.every((belongs, cell) => !belongs || isFilled(cells[cell]));

export interface NonogramHint {
  readonly cell: number;
  readonly mode: NonogramTapMode;
  /** The one whose numbers tell it. */
  readonly line: Line;
}

/**
 * The next step that a player could find by looking at a single line: of those that settle a cell now, the one that
 * leaves the fewest ways to think of.
 */
export function findHint({ size, rows, columns }: NonogramPuzzle, cells: Cells): NonogramHint | undefined {
  let best: (NonogramHint & { ways: number }) | undefined;
  for (const line of [...rows, ...columns]) {
    const bitsOf = (isMeant: (state: NonogramTileState) => boolean) =>
      line.cells.reduce((bits, cell, place) => (isMeant(cells[cell]!) ? bits | (1 << place) : bits), 0);
    const open = bitsOf(state => state === 'empty');
    if (open === 0) continue;
    const known = { filled: bitsOf(isFilled), crossed: bitsOf(state => state.startsWith('cross')) };
    const { filled, crossed, ways } = commonCells(line.clue, size, known);
    const settled = (filled | crossed) & open;
    if (settled === 0 || (best && best.ways <= ways)) continue;
    const first = settled & -settled;
    const cell = line.cells[countBits(first - 1)]!;
    best = { cell, mode: filled & first ? 'fill' : 'cross', line, ways };
  }
  return best;
}
