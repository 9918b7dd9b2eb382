import { t } from '../../data/texts';
import { GameIcon } from '../../ui/art/games/GameIcon';
import { SlideIn } from '../../ui/entrances';
import { GameCoverCard } from '../../ui/GameCoverCard';
import type { StepViewProps } from '../engine/steps';
import { firstRound } from './firstRound';
import css from './InvitedGames.module.css';
import { Prompt } from './Prompt';

export default function InvitedGames({ step }: StepViewProps) {
  return (
    <>
      <Prompt step={step} />
      <div class={css.games}>
        {firstRound().map(({ game }, i) => (
          <SlideIn key={game} beginOffset={[0, 1.2]} delayMs={200 + i * 100} curve="var(--spring)">
            <GameCoverCard picture={<GameIcon game={game} />} title={t(game)} class={css.card} />
          </SlideIn>
        ))}
      </div>
    </>
  );
}
