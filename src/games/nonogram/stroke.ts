import { useRef } from 'preact/hooks';
import { cellAt, inCells, type Place, usePointer } from '../kit/pointer';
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

/** A finger that has moved no further, in pixels, hasn't begun to draw: it corrects its cell. */
const slip = 12;
/** On cells that are smaller than this, a finger that rests before it draws is looking for the right one. */
const clearCell = 30;
const restTime = 300;

/** What one finger does from touch to lift. A cell counts once the finger goes on to the next one or is lifted. */
export class Stroke {
  private mode: 'touching' | 'seeking' | 'drawing' = 'touching';
  /** The cell before the finger's. Going back there takes the finger's own back. */
  private last: StrokePlace | undefined;
  private readonly stopRest: () => void = () => {};

  constructor(
    private readonly round: NonogramRound,
    private readonly start: Place,
    private place: StrokePlace,
  ) {
    round.startStroke();
    this.goTo(place);
    if (start.width / round.puzzle.size >= clearCell) return;
    this.stopRest = round.session.roundScope.after(restTime, () => {
      if (this.mode === 'touching') this.mode = 'seeking';
      round.isSeeking.value = this.mode === 'seeking';
    });
  }

  /** Answers false once the stroke is over: by a mistake, or beyond the edge. */
  move(to: Place): boolean {
    const { size } = this.round.puzzle;
    const { x, y } = inCells(to, size);
    if (Math.min(x, y) < -outside || Math.max(x, y) > size + outside) {
      // Who draws over the edge means all cells up to there. Who looks for a cell means none.
      if (this.mode === 'drawing') this.mark();
      return false;
    }
    const way = Math.hypot(to.x - this.start.x, to.y - this.start.y);
    if (this.mode === 'touching' && way > slip) {
      this.mode = 'drawing';
      this.goTo(cellAt(this.start, size, size)!);
    }
    if (this.mode === 'drawing') return this.draw(keepInside(x, size), keepInside(y, size));
    this.goTo(cellAt(to, size, size) ?? this.place);
    return true;
  }

  /** Answers false for a mistake. */
  mark(): boolean {
    return this.round.tapNonogramCell(this.indexOf(this.place));
  }

  end(): void {
    this.stopRest();
    this.round.release();
  }

  private draw(x: number, y: number): boolean {
    const { place, last } = this;
    const next = followStroke(place, x, y);
    if (next === place) return true;
    const isBack = last !== undefined && this.indexOf(next) === this.indexOf(last);
    if (!isBack && !this.mark()) return false;
    this.last = isBack ? undefined : place;
    this.goTo(next);
    return true;
  }

  private goTo(place: StrokePlace): void {
    this.place = place;
    this.round.aim(this.indexOf(place));
  }

  private indexOf({ row, column }: StrokePlace): number {
    return row * this.round.puzzle.size + column;
  }
}

const keepInside = (way: number, size: number) => Math.max(0, Math.min(size, way));

/** Lets a finger tap cells and draw through them. */
export function useStroke(round: NonogramRound) {
  const { size } = round.puzzle;
  const stroke = useRef<Stroke>();
  const end = () => {
    stroke.current?.end();
    stroke.current = undefined;
  };
  return usePointer<HTMLDivElement>({
    accepts: () => round.acceptsMoves,
    start: place => {
      const cell = cellAt(place, size, size);
      if (cell) stroke.current = new Stroke(round, place, cell);
      return cell !== undefined;
    },
    move: place => {
      if (stroke.current?.move(place) === false) end();
    },
    end: () => {
      stroke.current?.mark();
      end();
    },
    cancel: end,
  });
}
