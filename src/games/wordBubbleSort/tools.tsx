import { t } from '../../data/texts';
import { ToolButton, ToolRow } from '../kit/ToolButton';
import type { WordBubbleSortRound } from './round';

export const Tools = ({ round }: { round: WordBubbleSortRound }) => (
  <ToolRow>
    <ToolButton
      icon="magnet"
      label={t('gameToolMagnet')}
      onUse={() => round.pull()}
      stock={round.magnets}
      testId="wordBubbleSortMagnetButton"
    />
    <ToolButton
      icon="reveal"
      label={t('gameToolReveal')}
      onUse={() => round.reveal()}
      stock={round.reveals}
      testId="wordBubbleSortRevealButton"
    />
    {round.hasQueue && (
      <ToolButton
        icon="addBubble"
        label={t('gameToolAddBubble')}
        onUse={() => round.addBubbles()}
        stock={round.extraBubbles}
        testId="wordBubbleSortAddBubbleButton"
      />
    )}
  </ToolRow>
);
