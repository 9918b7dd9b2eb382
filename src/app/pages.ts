import type { FunctionComponent } from 'preact';
import { playableGames } from '../games/playable';
import type { OpenPage, RouteArguments } from '../platform/navigator';
import type { RouteName } from '../platform/routes';

export interface PageProps {
  page: OpenPage;
}

interface PageEntry {
  load(): Promise<{ default: FunctionComponent<PageProps> }>;
  /** What the page can't do without. A reload or a typed address may lack it: that leads home. */
  accepts?(args: RouteArguments): boolean;
}

/** The pages that are built. A named route without one leads home. */
const pages: Partial<Record<RouteName, PageEntry>> = {
  '/tabbar': { load: () => import('./shell/TabBarScreen') },
  '/gameIntro': { load: () => import('../games/browse/GameIntroPage'), accepts: namesPlayableGame },
  '/howToPlay': { load: () => import('../games/howToPlay/HowToPlayPage'), accepts: namesPlayableGame },
  '/settings': { load: () => import('../profile/settings/SettingsPage') },
  '/languages': { load: () => import('../profile/settings/LanguagesPage') },
  '/testArt': { load: () => import('../ui/art/ArtPage') },
  '/testPopups': { load: () => import('./testers/PopupsPage') },
  ...Object.fromEntries(
    playableGames.map(game => [`/${game}`, { load: () => import('../games/frame/GamePage') }]),
  ),
};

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
