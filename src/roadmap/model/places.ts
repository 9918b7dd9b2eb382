import { countUpTo } from '../../base/read';
import {
  type BundlePosition,
  bundlesPerSegment,
  type IslandPlacement,
  type RoadmapLevel,
  roadmapLevels,
  type SegmentType,
  segmentTypes,
  vimzoTypes,
} from './bundle';

/** The last rank takes all that is left. */
const levelSizes: Readonly<Record<RoadmapLevel, number>> = {
  beginner: 33,
  novice: 37,
  learner: 41,
  trainee: 45,
  student: 53,
  thinker: 61,
  solver: 73,
  analyst: 81,
  explorer: 85,
  skilled: 93,
  advanced: 93,
  challenger: 85,
  sharpMind: 81,
  achiever: 73,
  expert: 61,
  master: 53,
  genius: 41,
  grandmaster: 37,
  visionary: 33,
  iqMaster: Number.POSITIVE_INFINITY,
};

export interface LevelPlace {
  readonly roadmapLevelEnum: RoadmapLevel;
  readonly bundleIndexWithinLevel: number;
}

export function levelPlaceOf(globalIndex: number): LevelPlace {
  let rest = globalIndex;
  for (const level of roadmapLevels) {
    if (rest < levelSizes[level]) return { roadmapLevelEnum: level, bundleIndexWithinLevel: rest };
    rest -= levelSizes[level];
  }
  throw new Error('the last rank has no end');
}

/** Where the rank of a place ends. */
export function levelEnd(globalIndex: number): number {
  const { roadmapLevelEnum: level, bundleIndexWithinLevel: slot } = levelPlaceOf(globalIndex);
  return globalIndex - slot + levelSizes[level];
}

/** The path swings from edge to edge, eight stops a wave. */
const wave: readonly BundlePosition[] = [
  'center',
  'right',
  'rightMost',
  'right',
  'center',
  'left',
  'leftMost',
  'left',
];
export const positionOf = (slot: number): BundlePosition => wave[slot % wave.length]!;
export const isEdge = (position: BundlePosition): boolean =>
  position === 'leftMost' || position === 'rightMost';

/** How many stops before a place are on an edge. */
export function edgesBefore(globalIndex: number): number {
  let rest = globalIndex;
  let edges = 0;
  for (const level of roadmapLevels) {
    const stops = Math.min(rest, levelSizes[level]);
    edges += Math.floor((stops + 1) / 4);
    rest -= stops;
  }
  return edges;
}

const nowhere: IslandPlacement = {
  segmentType: null,
  bundleIndexWithinSegment: null,
  segmentBundlePositionEnum: null,
  segmentVimzoTypeEnum: null,
};

const vimzosPerSegment = 5;

/** Where a bundle lies once the islands begin at `segmentStart`. Each stop on an edge has one of the island's Vimzos. */
export function islandPlacementFor(globalIndex: number, segmentStart: number | undefined): IslandPlacement {
  const place = globalIndex - (segmentStart ?? Number.POSITIVE_INFINITY);
  const island = Math.floor(place / bundlesPerSegment);
  const segment = segmentTypes[island];
  if (!segment) return nowhere;
  const slot = place % bundlesPerSegment;
  const position = positionOf(slot);
  return {
    segmentType: segment,
    bundleIndexWithinSegment: slot,
    segmentBundlePositionEnum: position,
    segmentVimzoTypeEnum: isEdge(position)
      ? vimzoTypes[island * vimzosPerSegment + Math.floor(slot / 4)]!
      : null,
  };
}

/** An island, or a rank of the one-line path. */
export type Land = SegmentType | RoadmapLevel;

export const isIsland = (land: Land): land is SegmentType =>
  (segmentTypes as readonly string[]).includes(land);

export const landAt = (globalIndex: number, segmentStart: number | undefined): Land =>
  islandPlacementFor(globalIndex, segmentStart).segmentType ?? levelPlaceOf(globalIndex).roadmapLevelEnum;

export const islandBundleCount = segmentTypes.length * bundlesPerSegment;

/** The path is never shorter than this, and always goes on above the islands. */
const shortestRoadmap = 1184;
/** Nobody gets as far as this. */
const longestRoadmap = 10_000;
export const asStop = countUpTo(longestRoadmap);
const shortestWayOn = 25;
export const roadmapLength = (segmentStart: number | undefined): number =>
  Math.max(shortestRoadmap, (segmentStart ?? 0) + islandBundleCount + shortestWayOn);
