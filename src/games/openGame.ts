import type { GameId } from '../base/games';
import { categoriesOf } from '../config/catalogue';
import { bannerParams } from '../config/features';
import { gameTotalScore } from '../data/score';
import { logAnalyticsEvent } from '../gateway/events';
import { isAvailable, push } from '../navigation/navigator';
import { gameOfTheDay } from './gameOfTheDay';
import { type NavigationSource, navigationSourceAnalyticsText } from './session/launch';

interface Details {
  /** Where the game stood in the list that it was chosen from. */
  order?: string;
  isFromTopButtonDailyTraining?: boolean;
  isFromDailyTask?: boolean;
}

/** Opens a game by its introduction, like a tap on its card. */
export function openGame(
  game: GameId,
  navigationSource: NavigationSource = 'games',
  details: Details = {},
): void {
  const args = { game, navigationSource, source: launchSource(game, navigationSource), ...details };
  void push(isAvailable('/gameIntro', args) ? '/gameIntro' : `/${game}`, args);
}

/** For a tap on a game, wherever it is shown. */
export function logGameClickAndOpen(game: GameId, from: NavigationSource, details: Details = {}): void {
  logAnalyticsEvent('click_game', {
    game,
    source: navigationSourceAnalyticsText(from),
    category: categoriesOf(game)[0],
    order: details.order,
    score: gameTotalScore(game),
  });
  openGame(game, from, details);
}

const ownSources: readonly NavigationSource[] = ['today', 'roadmap', 'topButton', 'newLevels'];

function launchSource(game: GameId, from: NavigationSource): string {
  if (bannerParams.peek().bannerGameEnabled && game === gameOfTheDay()) return 'dailyGame';
  return ownSources.includes(from) ? from : 'games';
}
