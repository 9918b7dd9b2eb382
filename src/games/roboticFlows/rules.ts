import type { FlowsLevel, Line } from './level';

/** A place on the board, in cells from its top left corner. */
export interface Finger {
  readonly x: number;
  readonly y: number;
}

/** By cell, the line that the robot there belongs to. */
export function robotsOf({ lines }: FlowsLevel): ReadonlyMap<number, number> {
  return new Map(lines.flatMap((line, i) => [line[0]!, line.at(-1)!].map(cell => [cell, i] as const)));
}

/** By cell, the line that covers it. */
export const ownersOf = (lines: readonly Line[]): ReadonlyMap<number, number> =>
  new Map(lines.flatMap((line, i) => line.map(cell => [cell, i] as const)));

/** The cell beside the end of a line that leads towards the finger, if the finger has left the end's own cell. */
export function stepTowards(end: number, { x, y }: Finger, size: number): number | undefined {
  const [column, row] = [end % size, Math.floor(end / size)];
  const across = beyond(column, x, size);
  const down = beyond(row, y, size);
  if (across === 0 && down === 0) return undefined;
  return Math.abs(across) > Math.abs(down) ? end + Math.sign(across) : end + Math.sign(down) * size;
}

/** How far a finger is outside of a cell's column or row. The edge of the board is as far as a line can go. */
function beyond(cell: number, finger: number, size: number): number {
  if (finger > cell + 1) return cell + 1 < size ? finger - cell - 1 : 0;
  return cell > 0 ? Math.min(0, finger - cell) : 0;
}

/** The line after a step to a cell beside its end: longer, or shorter where the step leads back. */
export function extend(line: Line, next: number, isFree: boolean): Line {
  if (next === line.at(-2)) return line.slice(0, -1);
  return isFree ? [...line, next] : line;
}
