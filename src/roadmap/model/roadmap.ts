import { computed } from '@preact/signals';
import { roadmapVersion } from '../../config/roadmap';
import { live } from '../../data/store';
import {
  bundlesPerSegment,
  type RoadmapBundleModel,
  type RoadmapLevel,
  roadmapLevels,
  type SegmentType,
  segmentTypes,
  type VimzoType,
} from './bundle';
import {
  bundlesBetween,
  currentBundle,
  currentBundleIndex,
  roadmapTotalBundleCount,
  segmentStartIndex,
} from './entries';
import { islandBundleCount } from './places';
import { bundleMascotType, isComplete, vimzoWonBy } from './rules';

export interface Rank {
  readonly level: RoadmapLevel;
  readonly bundles: readonly RoadmapBundleModel[];
}

export interface Island {
  readonly segment: SegmentType;
  /** From 0 to 8. */
  readonly index: number;
  readonly bundles: readonly RoadmapBundleModel[];
}

export type BundleState = 'done' | 'current' | 'locked';

/** Where the islands begin, while the path has some. */
const islandStart = computed(() =>
  roadmapVersion.value === 'segments' ? segmentStartIndex.value : undefined,
);

const islands = computed((): readonly Island[] => {
  const start = islandStart.value;
  if (start === undefined) return [];
  return segmentTypes.map((segment, index) => {
    const from = start + index * bundlesPerSegment;
    return { segment, index, bundles: bundlesBetween(live, from, from + bundlesPerSegment) };
  });
});

const ranks = computed((): readonly Rank[] => {
  const bundles = bundlesBetween(live, 0, islandStart.value ?? roadmapTotalBundleCount.value);
  return roadmapLevels
    .map(level => ({ level, bundles: bundles.filter(bundle => bundle.roadmapLevelEnum === level) }))
    .filter(rank => rank.bundles.length > 0);
});

const current = computed(() => currentBundle(live));

const isJourneyComplete = computed(() => {
  const start = islandStart.value;
  return start !== undefined && currentBundleIndex.value - start >= islandBundleCount;
});

const reachedIsland = computed(() => {
  const place = currentBundleIndex.value - (islandStart.value ?? 0);
  return Math.min(segmentTypes.length - 1, Math.max(0, Math.floor(place / bundlesPerSegment)));
});

function stateOf(bundle: RoadmapBundleModel): BundleState {
  const index = bundle.bundleGlobalIndex;
  if (index > currentBundleIndex.value) return 'locked';
  // Nothing follows the very last one, so the player stays at it.
  return index < currentBundleIndex.value || isComplete(bundle) ? 'done' : 'current';
}

function isVimzoWon(bundle: RoadmapBundleModel): boolean {
  if (bundleMascotType(bundle) === null) return false;
  if (stateOf(bundle) === 'done') return true;
  // The first Vimzo of an island comes with the island.
  return vimzoWonBy(bundle) === null && bundle.segmentType === segmentTypes[reachedIsland.value];
}

/** The one that was won last. */
const lastVimzo = computed((): VimzoType | undefined => {
  const end = currentBundleIndex.value + 1;
  const won = bundlesBetween(live, Math.max(0, end - 10), end).filter(bundle => stateOf(bundle) === 'done');
  return won.map(vimzoWonBy).findLast(vimzo => vimzo !== null) ?? undefined;
});

const score = computed(() =>
  bundlesBetween(live, 0, currentBundleIndex.value + 1).reduce(
    (sum, bundle) => sum + (bundle.bundleEarnedScore ?? 0),
    0,
  ),
);

/** The path as views see it. All of it follows the store like a signal. */
export const roadmap = {
  /** The nine islands; none on the one-line path. */
  islands,
  /** The one-line path, or what of it lies before the islands: mostly nothing. */
  ranks,
  /** The bundle to play now. */
  current,
  currentIndex: currentBundleIndex,
  /** The furthest island, from 0 to 8. */
  reachedIsland,
  /** The last island is won, though the path goes on. */
  isJourneyComplete,
  lastVimzo,
  /** What all finished bundles have earned. */
  score,
  stateOf,
  isVimzoWon,
};
