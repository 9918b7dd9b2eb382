import { t } from '../../data/texts';
import { ToolButton, ToolRow } from '../kit/ToolButton';
import type { ConnectBallsRound } from './round';

export function Tools({ round }: { round: ConnectBallsRound }) {
  return (
    <ToolRow>
      <ToolButton
        icon="hint"
        label={t('gameToolHint')}
        stock={round.hints}
        usesRefill
        onUse={() => round.showHint()}
        testId="connectBallsHint"
      />
    </ToolRow>
  );
}
