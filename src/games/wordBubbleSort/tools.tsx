import { t } from '../../data/texts';
import { ToolButton, ToolRow } from '../kit/ToolButton';
import type { WordBubbleSortRound } from './round';

export const Tools = ({ round }: { round: WordBubbleSortRound }) => (
  <ToolRow>
    <ToolButton
      icon="magnet"
      label={t('gameToolMagnet')}
      onUse={() => round.help.pull()}
      stock={round.help.magnets}
      testId="wordBubbleSortMagnetButton"
    />
    <ToolButton
      icon="reveal"
      label={t('gameToolReveal')}
      onUse={() => round.help.reveal()}
      stock={round.help.reveals}
      testId="wordBubbleSortRevealButton"
    />
    {round.hasQueue && (
      <ToolButton
        icon="addBubble"
        label={t('gameToolAddBubble')}
        onUse={() => round.help.addBubbles()}
        stock={round.help.extraBubbles}
        testId="wordBubbleSortAddBubbleButton"
      />
    )}
  </ToolRow>
);
