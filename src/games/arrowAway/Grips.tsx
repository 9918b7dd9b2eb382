import type { JSX } from 'preact';
import { useRef } from 'preact/hooks';
import { formatNumber, t } from '../../data/texts';
import { useGradually } from '../../ui/useGradually';
import type { Direction } from './boardText';
import css from './Grips.module.css';
import type { ArrowAwayRound } from './round';
import { middleOf } from './shapes';

const names = { up: 'arrowsUp', down: 'arrowsDown', left: 'arrowsLeft', right: 'arrowsRight' } as const;
const keys: Record<string, readonly [x: number, y: number]> = {
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
};

/** What keys and screen readers take the arrows by. Fingers touch the board itself. */
export function Grips({ round }: { round: ArrowAwayRound }) {
  const { arrows, cols, rows } = round.board;
  const list = useRef<HTMLDivElement>(null);
  const count = useGradually(arrows.length, 24);
  const { gone } = round.state.value;
  const left = [...arrows.keys()].slice(0, count).filter(arrow => !gone.includes(arrow));
  const placeOf = (arrow: number) => {
    const { cells } = arrows[arrow]!;
    return middleOf(cells[cells.length >> 1]!, cols);
  };

  /** The nearest of the others, or of those on one side. */
  const focusFrom = (arrow: number, side?: readonly [x: number, y: number]) => {
    const from = placeOf(arrow);
    const distances = left.flatMap(other => {
      const place = placeOf(other);
      const [x, y] = [place.x - from.x, place.y - from.y];
      const along = side ? x * side[0] + y * side[1] : 1;
      const isThere = other !== arrow && along > 0;
      // What lies straight ahead comes before what is only near.
      return isThere ? [{ other, distance: Math.hypot(x, y) + (side ? Math.hypot(x, y) - along : 0) }] : [];
    });
    const nearest = distances.sort((a, b) => a.distance - b.distance)[0]?.other;
    list.current!.querySelector<HTMLElement>(`[data-arrow="${nearest}"]`)?.focus();
  };
  const onKeyDown = (event: JSX.TargetedKeyboardEvent<HTMLElement>, arrow: number) => {
    const side = keys[event.key];
    if (!side) return;
    event.preventDefault();
    focusFrom(arrow, side);
  };
  return (
    <div ref={list}>
      {left.map((arrow, i) => {
        const { cells, direction } = arrows[arrow]!;
        const { x, y } = placeOf(arrow);
        return (
          <button
            key={arrow}
            type="button"
            class={css.grip}
            style={{ left: `${(100 * x) / cols}%`, top: `${(100 * y) / rows}%` }}
            aria-label={labelOf(direction, cells[0]!, cols)}
            tabIndex={i === 0 ? 0 : -1}
            data-arrow={arrow}
            data-key={`arrowAwayArrow${arrow}`}
            data-testid={`arrowAwayArrow${arrow}`}
            onFocus={() => round.camera?.reveal(cells[0]!)}
            onKeyDown={event => onKeyDown(event, arrow)}
            onClick={() => {
              round.tap(arrow);
              if (round.state.peek().gone.includes(arrow)) focusFrom(arrow);
            }}
          />
        );
      })}
    </div>
  );
}

const labelOf = (direction: Direction, head: number, cols: number) =>
  `${t(names[direction])}, ${formatNumber(Math.floor(head / cols) + 1)} · ${formatNumber((head % cols) + 1)}`;
