import { asBoolean, asText, oneOf } from '../../base/read';
import type { RouteArguments } from '../../platform/navigator';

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

/** The arguments of a game's route. */
export interface Launch {
  readonly isSourceOnboarding: boolean;
  readonly isLastOnbGame: boolean;
  readonly source: string;
  readonly restarted: boolean;
  readonly navigationSource: NavigationSource;
  readonly isFromTopButtonDailyTraining: boolean;
  readonly order: string;
  readonly skipLevelClicked: boolean;
}

export function readLaunch(args: RouteArguments): Launch {
  return {
    isSourceOnboarding: args.isSourceOnboarding === true,
    isLastOnbGame: args.isLastOnbGame === true,
    source: asText(args.source) ?? 'games',
    restarted: asBoolean(args.restarted) ?? false,
    navigationSource: oneOf(navigationSources)(args.navigationSource) ?? 'games',
    isFromTopButtonDailyTraining: asBoolean(args.isFromTopButtonDailyTraining) ?? false,
    order: asText(args.order) ?? '',
    skipLevelClicked: asBoolean(args.skipLevelClicked) ?? false,
  };
}

export const navigationSourceAnalyticsText = (source: NavigationSource): string => sourceNames[source];

export function analyticsSource({ restarted, navigationSource, source }: Launch): string {
  if (restarted) return 'restart';
  return navigationSource === 'games' ? source : sourceNames[navigationSource];
}

/** Whether the game is a step of the day's plan or of the roadmap, which then decides what follows. */
export function isLaunchedFromHome({ navigationSource, isFromTopButtonDailyTraining }: Launch): boolean {
  return ['roadmap', 'topButton', 'today'].includes(navigationSource) || isFromTopButtonDailyTraining;
}
