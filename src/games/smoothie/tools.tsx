import { t } from '../../data/texts';
import { ToolButton, ToolRow } from '../kit/ToolButton';
import css from './board.module.css';
import type { SmoothieRound } from './round';

export function Tools({ round }: { round: SmoothieRound }) {
  return (
    <div class={css.tools} data-over={round.isBlending.value}>
      <ToolRow>
        <ToolButton
          icon="undo"
          label={t('gameToolUndo')}
          stock={round.undos}
          usesRefill
          onUse={() => round.undo()}
          testId="smoothieUndoButton"
        />
        {round.hasRoom && (
          <ToolButton
            icon="addTube"
            label={t('gameToolAddTube')}
            stock={round.extraTubes}
            usesRefill
            onUse={() => round.addTube()}
            testId="smoothieAddTubeButton"
          />
        )}
      </ToolRow>
    </div>
  );
}
