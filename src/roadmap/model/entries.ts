import { computed } from '@preact/signals';
import { type Day, dayNumber } from '../../base/clock';
import { asBoolean, asCount, asNumber, isRecord, listOf, type Reader } from '../../base/read';
import { roadmapVersion } from '../../config/roadmap';
import { type Entries, type Read, type Stored, stored, within } from '../../data/store';
import { type RoadmapBundleModel, type RoadmapLevel, readBundle, roadmapLevels } from './bundle';
import { asStop, levelPlaceOf } from './places';

type Bundles = readonly RoadmapBundleModel[];

/**
 * One entry for each rank, so that a win rewrites little, and a start reads no more than the player has reached. A
 * damaged bundle costs only itself.
 */
export const levelBundles = (level: RoadmapLevel): Stored<Bundles> =>
  stored('roadmapBundleJsonBox', level, [], readBundles);
const readBundles = listOf(readBundle);

/** The bundle to play now. Those before it are done. */
export const currentBundleIndex = stored('roadmapInfoBox', 'currentBundleIndexKey', 0, asStop);
export const roadmapTotalBundleCount = stored('roadmapInfoBox', 'roadmapTotalBundleCountKey', 0, asStop);
/** How many games the app had when the path was made. */
export const roadmapGameCount = stored('roadmapInfoBox', 'roadmapGameCount', 0, asCount);

const optional = stored<number | undefined>;
/** Where the islands begin. It never changes once it is known. */
export const segmentStartIndex = optional('roadmapInfoBox', 'roadmapSegmentStartIndexKey', undefined, asStop);
/** Where the islands begin, while the path has some. */
export const islandStart = computed(() =>
  roadmapVersion.value === 'segments' ? segmentStartIndex.value : undefined,
);
/** The island that was won and not yet celebrated. */
export const completedSegmentIndex = optional('roadmapInfoBox', 'completedSegmentIndex', undefined, asCount);
/** A Vimzo was won and not yet presented. */
export const shouldDisplayVimzoUnlocked = stored(
  'vimzoInfoBox',
  'shouldDisplayVimzoUnlockedKey',
  false,
  asBoolean,
);

const asSums: Reader<Readonly<Record<string, number>>> = value =>
  isRecord(value) && Object.values(value).every(sum => asNumber(sum) !== undefined)
    ? (value as Record<string, number>)
    : undefined;
const earnedScores = stored('roadmapInfoBox', 'bundleEarnedScoresKey', {}, asSums);

/** The points that bundles have brought on a day. */
export const bundleScoreOfDay = (read: Read, day: Day): number => read(earnedScores)[dayNumber(day)] ?? 0;

export function addBundleScore(entries: Entries, day: Day, score: number): void {
  const scores = entries.get(earnedScores);
  entries.set(earnedScores, { ...scores, [dayNumber(day)]: bundleScoreOfDay(within(entries), day) + score });
}

/** The bundles from one place up to, but without, another. */
export function bundlesBetween(read: Read, from: number, to: number): Bundles {
  if (to <= from) return [];
  const [first, last] = [from, to - 1].map(index =>
    roadmapLevels.indexOf(levelPlaceOf(index).roadmapLevelEnum),
  );
  return roadmapLevels
    .slice(first, last! + 1)
    .flatMap(level => read(levelBundles(level)))
    .filter(({ bundleGlobalIndex: index }) => index >= from && index < to);
}

export const bundleAt = (read: Read, index: number): RoadmapBundleModel | undefined =>
  bundlesBetween(read, index, index + 1)[0];

export const currentBundle = (read: Read): RoadmapBundleModel | undefined =>
  bundleAt(read, read(currentBundleIndex));

/** Puts a bundle in the place of the one that stands there. */
export function putBundle(entries: Entries, bundle: RoadmapBundleModel): void {
  const level = levelBundles(bundle.roadmapLevelEnum);
  entries.set(
    level,
    entries.get(level).map(other => (other.bundleGlobalIndex === bundle.bundleGlobalIndex ? bundle : other)),
  );
}
