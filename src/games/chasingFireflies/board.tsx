import type { CSSProperties } from 'preact';
import { Icon } from '../../ui/art/icons/Icon';
import { TapGrid } from '../kit/TapGrid';
import css from './board.module.css';
import { Firefly } from './Firefly';
import type { ChasingFirefliesRound } from './round';

/** A meadow at dusk, with a firefly in each cell. */
export function Board({ round }: { round: ChasingFirefliesRound }) {
  const { width, height } = round.level;
  const { body, wing, glow } = round.colours;
  return (
    <div class={css.board} style={{ '--body': body, '--wing': wing, '--glow': glow } as CSSProperties}>
      <TapGrid
        columns={width}
        rows={height}
        name="chasingFirefliesCell"
        class={css.grid}
        gap={0.035}
        look={cell => round.lookOf(cell)}
        onTap={cell => round.tap(cell)}
      >
        {cell => <Inhabitant round={round} cell={cell} />}
      </TapGrid>
    </div>
  );
}

function Inhabitant({ round, cell }: { round: ChasingFirefliesRound; cell: number }) {
  if (!round.isSettled.value) return null;
  if (round.lookOf(cell) === 'wrong') return <Icon name="close" class={css.mistake} />;
  return <Firefly isLit={round.isGlowing(cell)} stirs={round.stirs.value} />;
}
