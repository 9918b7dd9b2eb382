import { asBoolean, asText, oneOf } from '../../base/read';
import type { RouteArguments } from '../../navigation/navigator';

/** From where a game was opened, with the name that events give it. */
const sourceNames = {
  leavePopup: 'leavePopup',
  todayWellDone: 'todayFirstRecommended',
  todayCompleted: 'todayRecommended',
  progress: 'progress',
  today: 'today',
  banner: 'banner',
  games: 'games',
  roadmap: 'roadmap',
  nextLevel: 'nextLevel',
  topButton: 'topButton',
  newLevels: 'newLevels',
} as const;

export type NavigationSource = keyof typeof sourceNames;
const navigationSources = Object.keys(sourceNames) as NavigationSource[];

/**
 * Who opened the game, and so decides what follows it: the survey of a new user, the home with the day's plan and the
 * path, or the player who came to play freely.
 */
export type Opener = 'survey' | 'home' | 'player';

/** The arguments of a game's route. */
export interface Launch {
  readonly opener: Opener;
  readonly isLastOnbGame: boolean;
  readonly source: string;
  readonly restarted: boolean;
  readonly navigationSource: NavigationSource;
  readonly isFromTopButtonDailyTraining: boolean;
  readonly order: string;
  readonly skipLevelClicked: boolean;
}

const homeSources: readonly NavigationSource[] = ['roadmap', 'topButton', 'today'];

export function readLaunch(args: RouteArguments): Launch {
  const navigationSource = oneOf(navigationSources)(args.navigationSource) ?? 'games';
  const isFromTopButtonDailyTraining = asBoolean(args.isFromTopButtonDailyTraining) ?? false;
  const isFromHome = homeSources.includes(navigationSource) || isFromTopButtonDailyTraining;
  return {
    opener: args.isSourceOnboarding === true ? 'survey' : isFromHome ? 'home' : 'player',
    isLastOnbGame: args.isLastOnbGame === true,
    source: asText(args.source) ?? 'games',
    restarted: asBoolean(args.restarted) ?? false,
    navigationSource,
    isFromTopButtonDailyTraining,
    order: asText(args.order) ?? '',
    skipLevelClicked: asBoolean(args.skipLevelClicked) ?? false,
  };
}

export const navigationSourceAnalyticsText = (source: NavigationSource): string => sourceNames[source];

/** What events call the place where a game came from. */
export function analyticsSource({ restarted, navigationSource, source }: Launch): string {
  if (restarted) return 'restart';
  return navigationSource === 'games' ? source : sourceNames[navigationSource];
}
