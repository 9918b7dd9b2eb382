import { today } from '../base/clock';
import { type GameId, gameIds } from '../base/games';
import { testTypes } from '../config/names';
import { playedLevelsOfGame } from '../data/levelStatus';
import { isFromHome, readLaunch } from '../games/session/launch';
import { savedLevel } from '../games/session/runningLevel';
import { type OpenPage, pages as openPages, type RouteArguments } from '../navigation/navigator';
import type { RouteName } from '../navigation/routes';
import { onboardingCompleted } from '../onboarding/completion';
import { onboardings } from '../onboarding/onboardings';
import { type Load, loadView } from './LoadedView';
import { fetchTabBar, loadTabBar } from './shell/firstTab';
import { testersPage } from './testers';

export interface PageProps {
  page: OpenPage;
}

interface PageEntry {
  load: Load<PageProps>;
  /** What the page can't do without. A reload or a typed address may lack it: that leads home. */
  accepts?(args: RouteArguments): boolean;
}

const news: PageEntry = { load: () => import('./news/NewsPage'), accepts: isMoment };

/** The pages that are built. A named route without one leads home. */
const pages: Partial<Record<RouteName, PageEntry>> = {
  '/tabbar': { load: withFeatures(loadTabBar) },
  '/gameIntro': { load: () => import('../games/browse/GameIntroPage'), accepts: namesGame },
  '/howToPlay': { load: () => import('../games/howToPlay/HowToPlayPage'), accepts: namesGame },
  '/roadmapSegmentSelection': { load: () => import('../roadmap/islands/IslandMapPage') },
  '/roadmapSegmentSelectionWithAnimation': { load: () => import('../roadmap/islands/IslandMapPage') },
  '/settings': { load: () => import('../profile/settings/SettingsPage') },
  '/languages': { load: () => import('../profile/settings/LanguagesPage') },
  '/vimzoUnlocked': {
    load: () => import('../roadmap/vimzos/VimzoUnlockedPage'),
    accepts: args => isMoment() && typeof args.vimzoTypeEnum === 'string',
  },
  '/vimzoIntroduce': { load: () => import('../roadmap/vimzos/VimzoIntroducePage'), accepts: isMoment },
  '/xDayStreak': { load: () => import('../streaks/XDayStreakPage'), accepts: isMoment },
  '/streakGoalSetting': { load: () => import('../streaks/StreakGoalSettingPage'), accepts: isMoment },
  '/streakPage': { load: withFeatures(() => import('../streaks/StreakPage')) },
  '/streakCongrats': { load: () => import('../streaks/StreakCongratsPage'), accepts: isMoment },
  '/dailyTask': { load: withFeatures(() => import('../dailyTasks/DailyTaskPage')) },
  '/todayWellDone': { load: () => import('../today/screen/WellDonePage'), accepts: isMoment },
  '/testIntro': { load: () => import('../assessments/browse/TestIntroPage'), accepts: namesTest },
  '/test': { load: withFeatures(() => import('../assessments/taking/TestPage')), accepts: namesTest },
  '/testCalculation': { load: () => import('../assessments/taking/CalculationPage'), accepts: namesTest },
  '/testReport': { load: () => import('../assessments/results/ReportPage'), accepts: namesTest },
  '/iqTestResult': { load: () => import('../assessments/results/IqResultPage'), accepts: hasIqResult },
  '/iqTestBundleResult': {
    load: () => import('../assessments/results/PartResultPage'),
    accepts: hasIqResult,
  },
  '/iqWrongAnswers': {
    load: () => import('../assessments/results/WrongAnswersPage'),
    accepts: ({ wrongAnswersList: list }) => Array.isArray(list) && list.length > 0,
  },
  '/createCertificate': {
    load: () => import('../assessments/certificate/CertificatePage'),
    accepts: ({ iqScore }) => typeof iqScore === 'number',
  },
  '/newDrawOneLineLevels': news,
  '/scoreMigration': news,
  ...testersPage,
  ...gamePages(
    game => `/${game}`,
    (game, args) => isMoment() || !hasJustBeenWon(game, args),
  ),
  ...gamePages(game => `/${game}Onb`, isNewUser),
  ...Object.fromEntries(
    Object.values(onboardings).map(({ route, load }) => [route, { load, accepts: isNewUser }]),
  ),
};

function gamePages(
  routeOf: (game: GameId) => string,
  accepts: (game: GameId, args: RouteArguments) => boolean,
) {
  const load = withFeatures(() => import('../games/frame/GamePage'));
  const entryOf = (game: GameId): PageEntry => ({ load, accepts: args => accepts(game, args) });
  return Object.fromEntries(gameIds.map(game => [routeOf(game), entryOf(game)]));
}

/** Before a game is won or home is seen, there is what a win counts for. */
function withFeatures(load: Load<PageProps>): Load<PageProps> {
  return async () => {
    const [{ prepareFeatures, startFeatures }, page] = await Promise.all([import('./features'), load()]);
    await prepareFeatures();
    startFeatures();
    return page;
  };
}

/** Has the files there that home consists of, without opening it. */
export function fetchHome(): void {
  for (const files of [import('./features'), fetchTabBar()]) void files.catch(() => {});
}

/** Has a page's script there before it is opened: it then comes with all that is on it. */
export const fetchPage = (name: RouteName): void => void loadView(pageOf(name).load).catch(() => {});

/** What a tap at home opens at once. */
export const fetchTips = () => import('../roadmap/tips/OpenTip').catch(() => {});

/** What belongs to an onboarding can't be opened after it. */
function isNewUser(): boolean {
  return !onboardingCompleted.peek();
}

/** What celebrates something is over with a reload. */
function isMoment(): boolean {
  return openPages.peek().length > 0;
}

/** A game of the day or the path that was dropped with its result in view. Home knows what follows. */
function hasJustBeenWon(game: GameId, args: RouteArguments): boolean {
  const isDoneToday = playedLevelsOfGame(game).some(({ day }) => day === today.peek());
  return isDoneToday && isFromHome(readLaunch(args)) && savedLevel()?.game !== game;
}

function hasIqResult(args: RouteArguments): boolean {
  return typeof args.iqScore === 'number' && namesTest(args);
}

function namesGame({ game }: RouteArguments): boolean {
  return gameIds.some(id => id === game);
}

function namesTest({ testName }: RouteArguments): boolean {
  return testTypes.some(test => test === testName);
}

export function pageOf(name: RouteName): PageEntry {
  return pages[name] ?? pages['/tabbar']!;
}

export function acceptsPage(name: RouteName, args: RouteArguments): boolean {
  const entry = pages[name];
  return entry !== undefined && (entry.accepts?.(args) ?? true);
}
