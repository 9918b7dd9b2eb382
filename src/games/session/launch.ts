import { asBoolean, asText, oneOf } from '../../base/read';
import type { RouteArguments } from '../../navigation/navigator';

/** From where a game can be opened, with the name that events give it. */
export const sourceNames = {
  // Only what tells of a whole level names the onboarding.
  onboarding: 'games',
  leavePopup: 'leavePopup',
  todayWellDone: 'todayFirstRecommended',
  todayCompleted: 'todayRecommended',
  progress: 'progress',
  today: 'today',
  banner: 'banner',
  games: 'games',
  roadmap: 'roadmap',
  topButton: 'topButton',
  newLevels: 'newLevels',
} as const;

export type GameSource = keyof typeof sourceNames;
const gameSources = Object.keys(sourceNames) as GameSource[];

/** The arguments of a game's route. */
export interface Launch {
  readonly source: GameSource;
  /** Where the game stood in the list that it was chosen from. */
  readonly order: string;
  readonly isGameOfTheDay: boolean;
  readonly isLastOnbGame: boolean;
  /** The level follows another one, which may have been skipped. */
  readonly isNextLevel: boolean;
  readonly skipLevelClicked: boolean;
  readonly restarted: boolean;
  /** The way there has shown how the game is played. */
  readonly isIntroduced: boolean;
}

export function readLaunch(args: RouteArguments): Launch {
  return {
    source: oneOf(gameSources)(args.source) ?? 'games',
    order: asText(args.order) ?? '',
    isGameOfTheDay: asBoolean(args.isGameOfTheDay) ?? false,
    isLastOnbGame: asBoolean(args.isLastOnbGame) ?? false,
    isNextLevel: asBoolean(args.isNextLevel) ?? false,
    skipLevelClicked: asBoolean(args.skipLevelClicked) ?? false,
    restarted: asBoolean(args.restarted) ?? false,
    isIntroduced: asBoolean(args.isIntroduced) ?? false,
  };
}

/** Home opened the game, for the day's plan or the path. */
export const isFromHome = ({ source }: Launch): boolean => ['roadmap', 'topButton', 'today'].includes(source);

/** The player came to play freely: one level follows the other. */
export const isFreePlay = (launch: Launch): boolean => launch.source !== 'onboarding' && !isFromHome(launch);
