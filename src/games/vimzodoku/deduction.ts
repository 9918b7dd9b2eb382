import { countBits } from '../../base/bits';
import { attacks, type Grid } from './grid';

type Place = { queen: number; excluded?: undefined };
type Exclude = { queen?: undefined; excluded: number[]; because: number[] };

/**
 * One step of reasoning: either the cell where a queen must stand, or cells where none can stand, with the free
 * cells that show it. `line` is a row or column, from 0; `regions` are those that the argument speaks of.
 */
export type Deduction =
  | ({ rule: 'lastInRow' | 'lastInColumn'; line: number } & Place)
  | ({ rule: 'lastInRegion'; regions: number[] } & Place)
  | ({ rule: 'regionInRow' | 'regionInColumn' | 'rowInRegion' | 'columnInRegion' } & {
      line: number;
      regions: number[];
    } & Exclude)
  | ({ rule: 'regionsFillRows' | 'regionsFillColumns'; regions: number[] } & Exclude);

/** Where one kind of line and the regions meet on free cells, each as a set of bits. */
interface Crossing {
  linesOfRegion: number[];
  regionsOfLine: number[];
}

const isSingle = (bits: number) => bits !== 0 && (bits & (bits - 1)) === 0;
const bitIndex = (bits: number) => 31 - Math.clz32(bits);

/**
 * The simplest next step that follows from the free cells alone, or none. `free` holds 1 for every cell where a
 * queen may still stand; cells that a placed queen attacks are not free.
 */
export function deduce(grid: Grid, free: ArrayLike<number>): Deduction | undefined {
  const { boardSize: size, regions } = grid;
  const lines = () => new Array<number>(size).fill(0);
  const rows: Crossing = { linesOfRegion: lines(), regionsOfLine: lines() };
  const columns: Crossing = { linesOfRegion: lines(), regionsOfLine: lines() };
  const inRow = lines();
  const inColumn = lines();
  const inRegion = lines();
  for (let row = 0, cell = 0; row < size; row++) {
    for (let column = 0; column < size; column++, cell++) {
      if (!free[cell]) continue;
      const region = regions[cell]!;
      inRow[row]!++;
      inColumn[column]!++;
      inRegion[region]!++;
      rows.linesOfRegion[region]! |= 1 << row;
      rows.regionsOfLine[row]! |= 1 << region;
      columns.linesOfRegion[region]! |= 1 << column;
      columns.regionsOfLine[column]! |= 1 << region;
    }
  }

  const rowOf = (cell: number) => Math.floor(cell / size);
  const columnOf = (cell: number) => cell % size;
  const freeCells = (holds: (cell: number) => boolean) => {
    const cells: number[] = [];
    for (let cell = 0; cell < size * size; cell++) if (free[cell] && holds(cell)) cells.push(cell);
    return cells;
  };

  const lastRow = inRow.indexOf(1);
  if (lastRow >= 0) {
    return { rule: 'lastInRow', line: lastRow, queen: freeCells(cell => rowOf(cell) === lastRow)[0]! };
  }
  const lastColumn = inColumn.indexOf(1);
  if (lastColumn >= 0) {
    const queen = freeCells(cell => columnOf(cell) === lastColumn)[0]!;
    return { rule: 'lastInColumn', line: lastColumn, queen };
  }
  const lastRegion = inRegion.indexOf(1);
  if (lastRegion >= 0) {
    const queen = freeCells(cell => regions[cell] === lastRegion)[0]!;
    return { rule: 'lastInRegion', regions: [lastRegion], queen };
  }

  for (let region = 0; region < size; region++) {
    for (const [rule, crossing, lineOf] of [
      ['regionInRow', rows, rowOf],
      ['regionInColumn', columns, columnOf],
    ] as const) {
      const found = crossing.linesOfRegion[region]!;
      if (!isSingle(found)) continue;
      const line = bitIndex(found);
      if (isSingle(crossing.regionsOfLine[line]!)) continue;
      const excluded = freeCells(cell => lineOf(cell) === line && regions[cell] !== region);
      return {
        rule,
        line,
        regions: [region],
        excluded,
        because: freeCells(cell => regions[cell] === region),
      };
    }
  }

  for (const [rule, crossing, lineOf] of [
    ['rowInRegion', rows, rowOf],
    ['columnInRegion', columns, columnOf],
  ] as const) {
    for (let line = 0; line < size; line++) {
      const found = crossing.regionsOfLine[line]!;
      if (!isSingle(found)) continue;
      const region = bitIndex(found);
      if (isSingle(crossing.linesOfRegion[region]!)) continue;
      const excluded = freeCells(cell => regions[cell] === region && lineOf(cell) !== line);
      return { rule, line, regions: [region], excluded, because: freeCells(cell => lineOf(cell) === line) };
    }
  }

  for (const [rule, crossing, lineOf] of [
    ['regionsFillRows', rows, rowOf],
    ['regionsFillColumns', columns, columnOf],
  ] as const) {
    const group = findFullGroup(crossing);
    if (!group) continue;
    const isInGroup = (cell: number) => group.regions.includes(regions[cell]!);
    const excluded = freeCells(cell => ((group.lines >> lineOf(cell)) & 1) === 1 && !isInGroup(cell));
    return { rule, regions: group.regions, excluded, because: freeCells(isInGroup) };
  }
  return undefined;
}

/** Two or three regions whose free cells lie in just as many lines, where other regions still have free cells. */
function findFullGroup({ linesOfRegion, regionsOfLine }: Crossing) {
  const open = linesOfRegion.flatMap((lines, region) => (lines === 0 ? [] : [region]));
  /** Sets are bits throughout: this runs many thousand times for each board that is made. */
  const search = (members: number, lines: number, from: number, missing: number, size: number): number => {
    if (missing === 0) {
      const hasOthers = regionsOfLine.some((bits, line) => (lines >> line) & 1 && bits & ~members);
      return hasOthers ? members : 0;
    }
    for (let i = from; i <= open.length - missing; i++) {
      const region = open[i]!;
      const union = lines | linesOfRegion[region]!;
      if (countBits(union) > size) continue;
      const found = search(members | (1 << region), union, i + 1, missing - 1, size);
      if (found) return found;
    }
    return 0;
  };
  const members = search(0, 0, 0, 2, 2) || search(0, 0, 0, 3, 3);
  if (!members) return undefined;
  const regions = open.filter(region => (members >> region) & 1);
  return { regions, lines: regions.reduce((bits, region) => bits | linesOfRegion[region]!, 0) };
}

/** What the steps that only rule cells out ask of a player; finding a last free cell is for free. */
const effortOf: Partial<Record<Deduction['rule'], number>> = {
  regionInRow: 1,
  regionInColumn: 1,
  rowInRegion: 2,
  columnInRegion: 2,
  regionsFillRows: 4,
  regionsFillColumns: 4,
};

export interface Reasoning {
  queens: number;
  /** The cells that stay undecided. */
  undecided: number[];
  effort: number;
}

/** How far the steps of `deduce` lead from the empty board. */
export function reasonThrough(grid: Grid): Reasoning {
  const free = new Uint8Array(grid.boardSize ** 2).fill(1);
  let queens = 0;
  let effort = 0;
  for (let step = deduce(grid, free); step; step = deduce(grid, free)) {
    effort += effortOf[step.rule] ?? 0;
    if (step.queen === undefined) {
      for (const cell of step.excluded) free[cell] = 0;
    } else {
      queens++;
      free[step.queen] = 0;
      for (let cell = 0; cell < free.length; cell++) {
        if (free[cell] && attacks(grid, cell, step.queen)) free[cell] = 0;
      }
    }
  }
  const undecided: number[] = [];
  for (let cell = 0; cell < free.length; cell++) if (free[cell]) undecided.push(cell);
  return { queens, undecided, effort };
}
