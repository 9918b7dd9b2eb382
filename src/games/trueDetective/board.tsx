import type { CSSProperties } from 'preact';
import { AnswerMark } from '../kit/AnswerMark';
import { type CombPlace, combSize, honeycomb, inComb } from '../kit/honeycomb';
import comb from '../kit/honeycomb.module.css';
import { useKeptFocus } from '../kit/keepFocus';
import { letterOf } from '../kit/letterOf';
import { useQuickTap } from '../kit/quickTap';
import { focusNeighbour } from '../kit/TapGrid';
import css from './board.module.css';
import { clues } from './clues';
import { beat, type TrueDetectiveRound } from './round';
import { Loupe, Tile } from './Tile';

/** The detective's table, full of clues. */
export function Board({ round }: { round: TrueDetectiveRound }) {
  const { elements, width, height } = round.level;
  const table = useKeptFocus<HTMLDivElement>('trueDetectiveCell');
  const places = honeycomb(width, height);
  return (
    <div class={css.board}>
      <div ref={table} class={comb.comb} style={combSize(places)} data-board>
        {elements.map((_, cell) => (
          <Cell key={cell} round={round} cell={cell} place={places[cell]!} />
        ))}
      </div>
    </div>
  );
}

function Cell({ round, cell, place }: { round: TrueDetectiveRound; cell: number; place: CombPlace }) {
  const { elements, width, height } = round.level;
  const clue = elements[cell]!;
  const look = round.lookOf(cell);
  return (
    <button
      type="button"
      class={`${comb.inComb} ${css.cell}`}
      style={{ ...(inComb(place) as object), '--late': `${cell * beat}ms` } as CSSProperties}
      data-look={look}
      data-key={`trueDetectiveCell${cell}`}
      data-testid={`trueDetectiveCell${cell}`}
      aria-label={letterOf(clues.indexOf(clue))}
      tabIndex={cell === 0 ? 0 : -1}
      onKeyDown={event => focusNeighbour(event, cell, width, height)}
      {...useQuickTap(() => round.tap(cell))}
    >
      <Tile clue={clue} />
      {look === 'correct' && <Loupe clue={clue} />}
      {look === 'wrong' && <AnswerMark isRight={false} />}
    </button>
  );
}
