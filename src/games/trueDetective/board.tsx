import { AnswerMark } from '../kit/AnswerMark';
import { letterOf } from '../kit/letterOf';
import { TapGrid } from '../kit/TapGrid';
import css from './board.module.css';
import { clues } from './clues';
import type { TrueDetectiveRound } from './round';
import { Loupe, Tile } from './Tile';

export function Board({ round }: { round: TrueDetectiveRound }) {
  const { elements, width, height } = round.level;
  return (
    <div class={css.board}>
      <TapGrid
        columns={width}
        rows={height}
        name="trueDetectiveCell"
        class={css.table}
        beat={round.beat}
        isComb
        look={cell => round.lookOf(cell)}
        onTap={cell => round.tap(cell)}
        label={cell => letterOf(clues.indexOf(elements[cell]!))}
      >
        {cell => <Evidence round={round} cell={cell} />}
      </TapGrid>
    </div>
  );
}

function Evidence({ round, cell }: { round: TrueDetectiveRound; cell: number }) {
  const { elements, turns, shadows } = round.level;
  const clue = elements[cell]!;
  const look = round.lookOf(cell);
  return (
    <>
      <Tile clue={clue} turn={turns?.[cell] ?? 0} isShadow={shadows?.[cell] ?? false} />
      {look === 'correct' && <Loupe clue={clue} />}
      {look === 'wrong' && <AnswerMark isRight={false} />}
    </>
  );
}
