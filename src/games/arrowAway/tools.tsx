import { t } from '../../data/texts';
import { ToolButton, ToolRow } from '../kit/ToolButton';
import type { ArrowAwayRound } from './round';
import css from './tools.module.css';

export function Tools({ round }: { round: ArrowAwayRound }) {
  return (
    <div class={css.shelf}>
      <ToolRow>
        <ToolButton
          icon="hint"
          label={t('gameToolHint')}
          stock={round.hints}
          usesRefill
          onUse={() => round.hint()}
          testId="arrowAwayHint"
        />
        <ToolButton
          icon="gridScale"
          label={t('arrowAwayWays')}
          stock={round.waysOut}
          usesRefill
          onUse={() => round.showWays()}
          testId="arrowAwayWaysTool"
        />
      </ToolRow>
    </div>
  );
}
