import { loadView } from '../LoadedView';

export const loadRoadmapHome = () => import('../../roadmap/path/RoadmapHome');

/** The shell with what it shows first, so that nobody looks at an empty page. */
export async function loadTabBar() {
  const home = loadView(loadRoadmapHome).catch(() => {});
  const island = import('../../roadmap/path/prepare').then(path => path.prepareIsland()).catch(() => {});
  const screen = await import('./TabBarScreen');
  await Promise.all([home, island]);
  return screen;
}
