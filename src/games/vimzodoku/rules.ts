import { change, type UndoableBoard, type UndoRecord, undo } from '../kit/undo';
import { attacks, cellsTouch, type Grid } from './grid';
import type { VimzodokuLevel } from './level';

/** `userX`: a cross of the player's. `wrongX`: the cross that a wrong queen leaves. */
export type VimzodokuCellState = 'empty' | 'userX' | 'wrongX' | 'queen';

export const vimzodokuRules = ['color', 'rowColumn', 'adjacency'] as const;
export type VimzodokuRule = (typeof vimzodokuRules)[number];

export interface VimzodokuPuzzle extends Grid {
  /** The cells where queens belong, in ascending order. */
  readonly solution: readonly number[];
}

type Changes = UndoRecord<VimzodokuCellState>;

export interface VimzodokuState extends UndoableBoard<VimzodokuCellState> {
  /** The tap that a second one on the same cell turns into a double tap, and what it changed. */
  readonly lastTap?: {
    readonly cell: number;
    readonly time: number;
    readonly record?: Changes | undefined;
  };
  /** A stroke on its way: it writes one state throughout. */
  readonly stroke?: { readonly target: 'userX' | 'empty'; readonly changes: Changes } | undefined;
}

export type VimzodokuOutcome = 'nothing' | 'crossed' | 'cleared' | 'queen' | 'wrong';
export type VimzodokuMove = [VimzodokuState, VimzodokuOutcome];

/** What the lesson lets the player write. */
export type Permits = (cell: number, mark: VimzodokuCellState) => boolean;
const anything: Permits = () => true;

const doubleTapTime = 250;

export const openPuzzle = ({ boardSize, regions, solution }: VimzodokuLevel): VimzodokuPuzzle => ({
  boardSize,
  regions,
  solution: solution.flatMap((value, cell) => (value === 1 ? [cell] : [])),
});

export const startState = ({ boardSize, placedQueens }: VimzodokuLevel): VimzodokuState => ({
  cells: Array.from({ length: boardSize ** 2 }, (_, cell) =>
    placedQueens.includes(cell) ? 'queen' : 'empty',
  ),
  records: [],
});

export const countQueens = ({ cells }: VimzodokuState): number =>
  cells.filter(cell => cell === 'queen').length;

/** The rules that a queen on a cell breaks with those on the board. */
export function violatedRulesAt(
  { boardSize, regions }: VimzodokuPuzzle,
  { cells }: VimzodokuState,
  cell: number,
): VimzodokuRule[] {
  const others = [...cells.keys()].filter(other => other !== cell && cells[other] === 'queen');
  const rowOf = (place: number) => Math.floor(place / boardSize);
  const breaks: Record<VimzodokuRule, (other: number) => boolean> = {
    color: other => regions[other] === regions[cell],
    rowColumn: other => rowOf(other) === rowOf(cell) || other % boardSize === cell % boardSize,
    adjacency: other => cellsTouch(boardSize, other, cell),
  };
  return vimzodokuRules.filter(rule => others.some(breaks[rule]));
}

/** The queens on the board that keep others off a cell. */
export const queensAgainst = (puzzle: VimzodokuPuzzle, { cells }: VimzodokuState, cell: number): number[] =>
  [...cells.keys()].filter(other => cells[other] === 'queen' && attacks(puzzle, other, cell));

// ---- Taps

/** Sets or removes a cross; the second tap of a double tap tries a queen. `time` is in milliseconds. */
export function tapCell(
  puzzle: VimzodokuPuzzle,
  state: VimzodokuState,
  cell: number,
  time: number,
  permits: Permits = anything,
): VimzodokuMove {
  const { lastTap } = state;
  // The time may have begun anew since, by a reload.
  const isDoubleTap = lastTap?.cell === cell && Math.abs(time - lastTap.time) <= doubleTapTime;
  if (isDoubleTap && permits(cell, 'queen')) return tryPlaceQueen(puzzle, takeBackTap(state), cell);
  const target = oppositeMark(state.cells[cell]);
  if (!target || !permits(cell, target)) return [{ ...state, lastTap: { cell, time } }, 'nothing'];
  const changed = change(state, state.cells.with(cell, target));
  const record = changed.records.at(-1);
  return [{ ...changed, lastTap: { cell, time, record } }, target === 'userX' ? 'crossed' : 'cleared'];
}

/** The first tap of a double tap leaves no trace. */
function takeBackTap(state: VimzodokuState): VimzodokuState {
  const { lastTap, ...rest } = state;
  const isLast = lastTap?.record !== undefined && lastTap.record === state.records.at(-1);
  return isLast ? undo(rest) : rest;
}

const oppositeMark = (state: VimzodokuCellState | undefined): 'userX' | 'empty' | undefined =>
  state === 'empty' ? 'userX' : state === 'userX' ? 'empty' : undefined;

/** Only right queens stay. A wrong one leaves its cross, which goes with one undo. */
export function tryPlaceQueen(puzzle: VimzodokuPuzzle, state: VimzodokuState, cell: number): VimzodokuMove {
  const before = state.cells[cell];
  if (before === 'queen' || before === 'wrongX') return [state, 'nothing'];
  if (puzzle.solution.includes(cell)) return [change(state, state.cells.with(cell, 'queen')), 'queen'];
  const cells = state.cells.with(cell, 'wrongX');
  const record: Changes = [{ cell, before: 'empty' }];
  return [{ ...state, cells, records: [...state.records, record] }, 'wrong'];
}

// ---- Strokes

/** The first cell decides whether the stroke sets crosses or removes them. */
export function startStroke(
  state: VimzodokuState,
  cell: number,
  target = oppositeMark(state.cells[cell]),
): VimzodokuState {
  return { ...state, stroke: target && { target, changes: [] } };
}

export function strokeCell(state: VimzodokuState, cell: number, permits: Permits = anything): VimzodokuMove {
  const { stroke, cells } = state;
  const before = cells[cell];
  if (!stroke || !before || oppositeMark(before) !== stroke.target) return [state, 'nothing'];
  if (!permits(cell, stroke.target)) return [state, 'nothing'];
  const changes = [...stroke.changes, { cell, before }];
  return [
    { ...state, cells: cells.with(cell, stroke.target), stroke: { ...stroke, changes } },
    stroke.target === 'userX' ? 'crossed' : 'cleared',
  ];
}

/** The whole stroke becomes one record. */
export function endStroke(state: VimzodokuState): VimzodokuState {
  const changes = state.stroke?.changes ?? [];
  const records = changes.length > 0 ? [...state.records, changes] : state.records;
  return { ...state, records, stroke: undefined };
}

// ---- Tools

/** Puts the marks of a hint on the board. */
export const applyMarks = (
  state: VimzodokuState,
  marks: ReadonlyMap<number, VimzodokuCellState>,
): VimzodokuState =>
  change(
    state,
    state.cells.map((old, cell) => marks.get(cell) ?? old),
  );

/** Removes every cross that the player set. */
export function clearCrosses(state: VimzodokuState): VimzodokuState {
  return change(
    state,
    state.cells.map(cell => (cell === 'userX' ? 'empty' : cell)),
  );
}

/** The empty cells that a queen on the board rules out. */
export const attackedCells = (puzzle: VimzodokuPuzzle, { cells }: VimzodokuState, queen: number): number[] =>
  [...cells.keys()].filter(cell => cells[cell] === 'empty' && attacks(puzzle, cell, queen));
