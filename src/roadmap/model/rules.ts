import { streakParamsV2 } from '../../config/app';
import { roadmapVersion } from '../../config/roadmap';
import { scoreParams } from '../../config/scores';
import { hasIslandFields, type RoadmapBundleModel, type VimzoType } from './bundle';

/** The first tab can show the day's games in place of the path. */
export const hasRoadmap = (): boolean => (settledFirstTab ?? streakParamsV2.value.navBarFirstTab) !== 'today';

let settledFirstTab: string | undefined;

/** A configuration that comes later doesn't change the home before the user's eyes. */
export function settleFirstTab(): void {
  settledFirstTab = streakParamsV2.peek().navBarFirstTab;
}

export const isComplete = ({ games, completedGames }: RoadmapBundleModel): boolean =>
  games.length > 0 && games.every(game => completedGames.includes(game));

export const openGamesOf = ({ games, completedGames }: RoadmapBundleModel) =>
  games.filter(game => !completedGames.includes(game));

/** What finishing a bundle is worth. */
export function bundleScoreForIndex(globalIndex: number): number {
  const { bundleBaseScore, incrementScore, incrementPeriod } = scoreParams.value.bundleExtraScores;
  if (incrementPeriod <= 0) return bundleBaseScore;
  return bundleBaseScore + Math.floor(globalIndex / incrementPeriod) * incrementScore;
}

/** The Vimzo that stands beside a bundle. */
export const bundleMascotType = (bundle: RoadmapBundleModel): VimzoType | null =>
  roadmapVersion.value === 'segments' && hasIslandFields(bundle)
    ? bundle.segmentVimzoTypeEnum
    : bundle.vimzoTypeEnum;

/** Later ones of the one-line path award Vimzos that were won before. */
const newVimzosEnd = 56;
/** The first Vimzo of an island comes with the island. */
const comesWithIsland = (slot: number) => slot <= 2;

/** The new Vimzo that finishing a bundle wins. */
export function vimzoWonBy(bundle: RoadmapBundleModel): VimzoType | null {
  if (roadmapVersion.value === 'oneline') {
    return bundle.bundleGlobalIndex < newVimzosEnd ? bundle.vimzoTypeEnum : null;
  }
  const { bundleIndexWithinSegment: slot, segmentVimzoTypeEnum: vimzo } = bundle;
  return slot === null || comesWithIsland(slot) ? null : vimzo;
}
