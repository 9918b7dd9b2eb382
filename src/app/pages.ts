import type { GameId } from '../base/games';
import { playableGames } from '../games/playable';
import { onboardingCompleted } from '../onboarding/completion';
import { type OpenPage, pages as openPages, type RouteArguments } from '../platform/navigator';
import type { RouteName } from '../platform/routes';
import { vimzoTypes } from '../roadmap/model/bundle';
import type { Load } from './LoadedView';
import { loadTabBar } from './shell/firstTab';

export interface PageProps {
  page: OpenPage;
}

interface PageEntry {
  load: Load<PageProps>;
  /** What the page can't do without. A reload or a typed address may lack it: that leads home. */
  accepts?(args: RouteArguments): boolean;
}

/** The pages that are built. A named route without one leads home. */
const pages: Partial<Record<RouteName, PageEntry>> = {
  '/tabbar': { load: withFeatures(loadTabBar) },
  '/survey2': { load: () => import('../onboarding/survey2/SurveyTwoPage'), accepts: isNewUser },
  '/gameIntro': { load: () => import('../games/browse/GameIntroPage'), accepts: namesPlayableGame },
  '/howToPlay': { load: () => import('../games/howToPlay/HowToPlayPage'), accepts: namesPlayableGame },
  '/roadmapSegmentSelection': { load: () => import('../roadmap/islands/IslandMapPage') },
  '/roadmapSegmentSelectionWithAnimation': { load: () => import('../roadmap/islands/IslandMapPage') },
  '/settings': { load: () => import('../profile/settings/SettingsPage') },
  '/languages': { load: () => import('../profile/settings/LanguagesPage') },
  '/vimzoUnlocked': {
    load: () => import('../roadmap/vimzos/VimzoUnlockedPage'),
    accepts: args => isMoment() && vimzoTypes.some(type => type === args.vimzoTypeEnum),
  },
  '/vimzoIntroduce': { load: () => import('../roadmap/vimzos/VimzoIntroducePage'), accepts: isMoment },
  '/xDayStreak': { load: () => import('../streaks/XDayStreakPage'), accepts: isMoment },
  '/streakGoalSetting': { load: () => import('../streaks/StreakGoalSettingPage'), accepts: isMoment },
  '/streakPage': { load: withFeatures(() => import('../streaks/StreakPage')) },
  '/streakCongrats': { load: () => import('../streaks/StreakCongratsPage'), accepts: isMoment },
  '/dailyTask': { load: withFeatures(() => import('../dailyTasks/DailyTaskPage')) },
  '/todayWellDone': { load: () => import('../today/screen/WellDonePage'), accepts: isMoment },
  '/testArt': { load: () => import('../ui/art/ArtPage') },
  '/testPopups': { load: () => import('./testers/PopupsPage') },
  ...gamePages(game => `/${game}`),
  ...gamePages(game => `/${game}Onb`, isNewUser),
};

function gamePages(routeOf: (game: GameId) => string, accepts?: PageEntry['accepts']) {
  const load = withFeatures(() => import('../games/frame/GamePage'));
  return Object.fromEntries(playableGames.map(game => [routeOf(game), { load, accepts }]));
}

/** Before a game is won or home is seen, there is what a win counts for. */
function withFeatures(load: Load<PageProps>): Load<PageProps> {
  return async () => {
    const [{ startFeatures }, page] = await Promise.all([import('./features'), load()]);
    startFeatures();
    return page;
  };
}

/** What belongs to an onboarding can't be opened after it. */
function isNewUser(): boolean {
  return !onboardingCompleted.peek();
}

/** What celebrates something is over with a reload. */
function isMoment(): boolean {
  return openPages.peek().length > 0;
}

function namesPlayableGame({ game }: RouteArguments): boolean {
  return playableGames.some(playable => playable === game);
}

export function pageOf(name: RouteName): PageEntry {
  return pages[name] ?? pages['/tabbar']!;
}

export function acceptsPage(name: RouteName, args: RouteArguments): boolean {
  const entry = pages[name];
  return entry !== undefined && (entry.accepts?.(args) ?? true);
}
