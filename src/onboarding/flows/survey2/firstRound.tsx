import type { GameId } from '../../../base/games';
import { firstGames, onboardingParams } from '../../../config/onboarding';
import { t } from '../../../data/texts';
import { isAvailable, push } from '../../../navigation/navigator';
import { isRouteName, type RouteName } from '../../../navigation/routes';
import { GameIcon } from '../../../ui/art/games/GameIcon';
import { SlideIn } from '../../../ui/entrances';
import { GameCoverCard } from '../../../ui/GameCoverCard';
import type { Flow } from '../../engine/Flow';
import type { StepViewProps } from '../../engine/steps';
import { Prompt } from '../../views/Prompt';
import css from './firstRound.module.css';

interface Round {
  game: GameId;
  route: RouteName;
}

/** The games that a new user is invited to, each once: those that can be opened from here. */
function firstRound(): Round[] {
  const { gamifiedOnbEnabled, gamifiedOnbGames } = onboardingParams.value;
  if (!gamifiedOnbEnabled) return [];
  const games = gamifiedOnbGames.length > 0 ? gamifiedOnbGames : firstGames;
  return [...new Set(games)].flatMap(game => {
    const route = `/${game}Onb`;
    return isRouteName(route) && isAvailable(route, { source: 'onboarding' }) ? [{ game, route }] : [];
  });
}

export const hasFirstRound = (): boolean => firstRound().length > 0;

/** One level of each game, one game after the other. Leaving a game leads to the next one. */
export async function playFirstRound({ events }: Flow): Promise<void> {
  const rounds = firstRound();
  for (const [i, { game, route }] of rounds.entries()) {
    events.gameOpened(game, i);
    await push(route, { source: 'onboarding', isLastOnbGame: i === rounds.length - 1 });
    events.gameClosed(game);
  }
}

export function InvitedGames({ step }: StepViewProps) {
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
