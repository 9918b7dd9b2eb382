import { t } from '../../data/texts';
import { ToolButton, ToolRow } from '../kit/ToolButton';
import css from './board.module.css';
import type { HanoiRound } from './round';

export function Tools({ round }: { round: HanoiRound }) {
  return (
    <div class={css.tools}>
      <ToolRow>
        <ToolButton
          icon="undo"
          label={t('gameToolUndo')}
          onUse={() => round.undo()}
          testId="towersOfHanoiUndoButton"
        />
      </ToolRow>
    </div>
  );
}
