/** What one action changed: undone as a whole. */
export type UndoRecord<Cell> = readonly { readonly cell: number; readonly before: Cell }[];

/** A board that remembers what was done to it, newest last. What a cell is, is the game's own: a digit, a tube, a rod. */
export interface UndoableBoard<Cell> {
  readonly cells: readonly Cell[];
  readonly records: readonly UndoRecord<Cell>[];
}

/** The board with other cells, as one action. Where they are the same as before, nothing is recorded. */
export function change<Board extends UndoableBoard<unknown>>(board: Board, cells: Board['cells']): Board {
  const record = board.cells.flatMap((before, cell) => (before === cells[cell] ? [] : [{ cell, before }]));
  return record.length === 0 ? board : { ...board, cells, records: [...board.records, record] };
}

/** Takes the last action back. */
export function undo<Board extends UndoableBoard<unknown>>(board: Board): Board {
  const record = board.records.at(-1);
  if (!record) return board;
  const cells = [...board.cells];
  // A stroke may have come to a cell twice.
  for (const { cell, before } of record.toReversed()) cells[cell] = before;
  return { ...board, cells, records: board.records.slice(0, -1) };
}
