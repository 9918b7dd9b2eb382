import { loadView } from '../LoadedView';

export const loadRoadmapHome = () => import('../../roadmap/path/RoadmapHome');

/** The shell with what it shows first, so that nobody looks at an empty page. */
export async function loadTabBar() {
  const home = loadView(loadRoadmapHome).catch(() => {});
  const screen = await import('./TabBarScreen');
  await home;
  return screen;
}
