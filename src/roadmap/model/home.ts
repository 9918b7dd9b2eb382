import { streakParamsV2 } from '../../config/app';

let settledFirstTab: string | undefined;
const firstTab = () => settledFirstTab ?? streakParamsV2.value.navBarFirstTab;

/** The first tab can show the day's games in place of the path. */
export const hasRoadmap = (): boolean => firstTab() !== 'today';
/** The path can do without anybody to win. */
export const hasVimzos = (): boolean => firstTab() === 'roadmapVimzo';

/** A configuration that comes later doesn't change the home before the user's eyes. */
export function settleFirstTab(): void {
  settledFirstTab = streakParamsV2.peek().navBarFirstTab;
}
