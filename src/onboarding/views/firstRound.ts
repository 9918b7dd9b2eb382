import type { GameId } from '../../base/games';
import { firstGames, onboardingParams } from '../../config/onboarding';
import { isAvailable, push } from '../../navigation/navigator';
import { isRouteName, type RouteName } from '../../navigation/routes';
import { lazyPart } from '../../ui/lazyPart';
import type { Flow } from '../engine/Flow';
import type { Step } from '../engine/steps';

interface Round {
  game: GameId;
  route: RouteName;
}

/** The games that a new user is invited to, each once: those that can be opened from here. */
export function firstRound(): Round[] {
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
async function playFirstRound({ events }: Flow): Promise<void> {
  const rounds = firstRound();
  for (const [i, { game, route }] of rounds.entries()) {
    events.gameOpened(game, i);
    await push(route, { source: 'onboarding', isLastOnbGame: i === rounds.length - 1 });
    events.gameClosed(game);
  }
}

const loadInvitation = () => import('./InvitedGames');
const loadLoading = () => import('./Loading');

/** Invites to the first round, where the configuration asks for one. */
export const games: Step = {
  name: 'games',
  part: 'ending',
  title: 'onboardingShowYourSkillsTitle',
  titleKey: 'onboardingGamesTitle',
  pose: 'cheer',
  Content: lazyPart(loadInvitation),
  load: loadInvitation,
  button: 'onboardingButtonNext',
  endsSkip: true,
  isIncluded: hasFirstRound,
  beforeNext: playFirstRound,
};

/** A moment to breathe. */
export const loading: Step = {
  name: 'loading',
  part: 'ending',
  title: 'customizedOnbLoading',
  subtitle: 'customizedOnbLoadingReady',
  titleKey: 'onboardingLoadingText0',
  Content: lazyPart(loadLoading),
  load: loadLoading,
  time: 7001,
};
