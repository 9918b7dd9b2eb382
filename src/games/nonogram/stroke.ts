import { useRef } from 'preact/hooks';
import { cellAt, inCells, usePointer } from '../kit/pointer';
import type { NonogramRound } from './round';

/** Where a stroke is, and whether it runs along a row or a column. */
export interface StrokePlace {
  readonly row: number;
  readonly column: number;
  readonly along?: 'row' | 'column';
}

/** In cells from the middle of the last one. A finger drifts: a stroke leaves its line only when that is meant. */
const ahead = 0.5;
const aside = 1.1;
/** How far a finger may stray from the board, in cells. */
const outside = 0.6;

/** The next cell on the way of a finger that is at x and y, measured in cells. The same place while there is none. */
export function followStroke(place: StrokePlace, x: number, y: number): StrokePlace {
  const { row, column, along } = place;
  const [right, down] = [x - column - 0.5, y - row - 0.5];
  const wayInRow = Math.abs(right) - (along === 'column' ? aside : ahead);
  const wayInColumn = Math.abs(down) - (along === 'row' ? aside : ahead);
  if (wayInRow < 0 && wayInColumn < 0) return place;
  return wayInRow >= wayInColumn
    ? { row, column: column + Math.sign(right), along: 'row' }
    : { row: row + Math.sign(down), column, along: 'column' };
}

/** Lets a finger tap cells and draw through them. A mistake ends the stroke, and so does leaving the board. */
export function useStroke(round: NonogramRound) {
  const { size } = round.puzzle;
  const stroke = useRef<StrokePlace>();
  const end = () => {
    stroke.current = undefined;
    round.release();
  };
  const mark = ({ row, column }: StrokePlace) => round.tapNonogramCell(row * size + column);
  const goTo = (next: StrokePlace) => {
    stroke.current = next;
    round.lightLines(next.row * size + next.column);
  };
  return usePointer<HTMLDivElement>({
    accepts: () => round.acceptsMoves,
    start: place => {
      const cell = cellAt(place, size, size);
      if (!cell) return false;
      round.startStroke();
      goTo({ row: cell.row, column: cell.column });
      return true;
    },
    move: place => {
      const from = stroke.current;
      if (!from) return;
      const { x, y } = inCells(place, size);
      if (Math.min(x, y) < -outside || Math.max(x, y) > size + outside) {
        end();
        return;
      }
      const next = followStroke(from, keepInside(x, size), keepInside(y, size));
      if (next === from) return;
      // The first cell is marked once the finger goes on: until then it may be a tap.
      const isRight = (from.along || mark(from)) && mark(next);
      if (isRight) goTo(next);
      else end();
    },
    end: () => {
      if (stroke.current && !stroke.current.along) mark(stroke.current);
      end();
    },
    cancel: end,
  });
}

const keepInside = (way: number, size: number) => Math.max(0, Math.min(size, way));
