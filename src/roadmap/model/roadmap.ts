import { computed } from '@preact/signals';
import { live } from '../../data/store';
import { bundlesPerSegment, type RoadmapBundleModel, segmentTypes } from './bundle';
import {
  bundlesBetween,
  currentBundle,
  currentBundleIndex,
  islandStart,
  roadmapTotalBundleCount,
} from './entries';
import { islandBundleCount, type Land, landAt, levelEnd } from './places';
import { isComplete, isOnIsland, landOf } from './rules';
import { type PathVimzo, vimzoBeside, vimzoWonBy } from './vimzos';

/** An island, or a rank of the one-line path, with its stops. */
export interface Region {
  readonly land: Land;
  readonly bundles: readonly RoadmapBundleModel[];
}

export type BundleState = 'done' | 'current' | 'locked';

const current = computed(() => currentBundle(live));

const hasIslands = computed(() => islandStart.value !== undefined);

const isJourneyComplete = computed(() => {
  const start = islandStart.value;
  return start !== undefined && currentBundleIndex.value - start >= islandBundleCount;
});

const reachedIsland = computed(() => {
  const place = currentBundleIndex.value - (islandStart.value ?? 0);
  return Math.min(segmentTypes.length - 1, Math.max(0, Math.floor(place / bundlesPerSegment)));
});

/** Where the island or the rank ends that is played now. */
const reachedEnd = computed(() => {
  const [start, length] = [islandStart.value, roadmapTotalBundleCount.value];
  if (start === undefined) return length;
  if (isJourneyComplete.value) return Math.min(length, levelEnd(currentBundleIndex.value));
  return start + (reachedIsland.value + 1) * bundlesPerSegment;
});

const reached = computed((): readonly Region[] => {
  const regions = new Map<Land, RoadmapBundleModel[]>();
  for (const bundle of bundlesBetween(live, 0, reachedEnd.value)) {
    const land = landOf(bundle);
    regions.set(land, [...(regions.get(land) ?? []), bundle]);
  }
  return [...regions].map(([land, bundles]) => ({ land, bundles }));
});

const landAhead = computed(() =>
  reachedEnd.value < roadmapTotalBundleCount.value ? landAt(reachedEnd.value, islandStart.value) : undefined,
);

function stateOf(bundle: RoadmapBundleModel): BundleState {
  const index = bundle.bundleGlobalIndex;
  if (index > currentBundleIndex.value) return 'locked';
  // Nothing follows the very last one, so the player stays at it.
  return index < currentBundleIndex.value || isComplete(bundle) ? 'done' : 'current';
}

function isVimzoWon(bundle: RoadmapBundleModel): boolean {
  if (vimzoBeside(bundle) === null) return false;
  if (stateOf(bundle) === 'done') return true;
  if (vimzoWonBy(bundle) !== null) return false;
  // The first Vimzo of an island comes with the island. On the one-line path those who come by again were won before.
  return !isOnIsland(bundle) || bundle.segmentType === segmentTypes[reachedIsland.value];
}

/** The one that was won last. */
const lastVimzo = computed((): PathVimzo | undefined => {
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
  /** The one-line path has none. */
  hasIslands,
  /** The bundle to play now. */
  current,
  currentIndex: currentBundleIndex,
  /** The whole one-line path, or else the way up to the end of what is played now: an island, or a rank above them. */
  reached,
  /** What comes after it. Nothing follows the last rank. */
  landAhead,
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
