import type { Direction } from '../kit/directions';
import { gateNumber } from './gates';
import type { BoardState } from './rules';

export interface WaveCell {
  readonly colour: number;
  /** In which ring from the middle it lights up. */
  readonly ring: number;
}

/** The colours that run over the empty board: those of all gates, and along the edge each cell its own gate's. */
export function winWave(board: BoardState): WaveCell[] {
  const { rows, cols, gates } = board;
  const colours = gates.flat();
  return Array.from({ length: rows * cols }, (_, cell) => {
    const row = Math.floor(cell / cols);
    const col = cell % cols;
    const side = sideOf(row, col, rows, cols);
    return {
      colour: side ? gates[gateNumber(board, cell, side)]![0]! : colours[cell % colours.length]!,
      ring: Math.abs(row - Math.floor(rows / 2)) + Math.abs(col - Math.floor(cols / 2)),
    };
  });
}

/** A corner belongs to the gate that comes next, clockwise. */
function sideOf(row: number, col: number, rows: number, cols: number): Direction | undefined {
  if (row === 0 && col < cols - 1) return 'up';
  if (col === cols - 1 && row < rows - 1) return 'right';
  if (row === rows - 1 && col > 0) return 'down';
  return col === 0 ? 'left' : undefined;
}
