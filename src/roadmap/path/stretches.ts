import { cape, sceneHeight, stopPlaces } from '../art/Scene';
import { type RoadmapBundleModel, roadmapLevels, type SegmentType, segmentTypes } from '../model/bundle';
import type { Island, Rank } from '../model/roadmap';
import { levelTitle, segmentTitle } from '../model/titles';

/** Units to the right of the path's middle, and up from the path's foot. */
export interface PathPlace {
  readonly x: number;
  readonly height: number;
}

export interface PathStop extends PathPlace {
  readonly bundle: RoadmapBundleModel;
  /** From 1, within its stretch. */
  readonly number: number;
}

/** A piece of land with up to four stops. All are equally high, so that each place is known beforehand. */
export interface PathBox {
  /** Which of the island's scenes it shows. */
  readonly scene: number;
  readonly isMirrored: boolean;
  readonly height: number;
  readonly stops: readonly PathStop[];
}

/** An island, or a rank of the one-line path, which looks like one. */
export interface Stretch {
  readonly id: string;
  readonly name: string;
  readonly look: SegmentType;
  readonly isIsland: boolean;
  readonly count: number;
  readonly boxes: readonly PathBox[];
}

const perBox = 4;
/** From a box's foot up to its first stop. */
const footing = 70;
/** The water at the path's foot. */
const openWater = 150;

/** The path from its foot up: ranks, then islands. */
export function stretchesOf(ranks: readonly Rank[], islands: readonly Island[]): Stretch[] {
  const parts = [
    ...ranks.map(({ level, bundles }) => ({
      id: level,
      name: levelTitle(level),
      look: segmentTypes[roadmapLevels.indexOf(level) % segmentTypes.length]!,
      isIsland: false,
      bundles,
    })),
    ...islands.map(({ segment, bundles }) => ({
      id: segment,
      name: segmentTitle(segment),
      look: segment,
      isIsland: true,
      bundles,
    })),
  ];
  let height = openWater;
  return parts.map(({ bundles, ...part }) => {
    const boxes = boxesOf(bundles, height);
    height += boxes.length * sceneHeight;
    return { ...part, count: bundles.length, boxes };
  });
}

/** Four stops on each piece of land; the last stop has the cape for itself. */
function boxesOf(bundles: readonly RoadmapBundleModel[], from: number): PathBox[] {
  const terraces = Math.ceil((bundles.length - 1) / perBox);
  return Array.from({ length: terraces + 1 }, (_, i) => {
    const isCape = i === terraces;
    const scene = isCape ? cape : i === 0 ? 0 : 1 + ((i - 1) % (cape - 1));
    // Terraces swing to both sides in turn; the cape is drawn for stairs that come from the right.
    const isMirrored = isCape && terraces % 2 === 0;
    const height = from + i * sceneHeight;
    const first = i * perBox;
    const own = isCape
      ? bundles.slice(-1)
      : bundles.slice(first, Math.min(first + perBox, bundles.length - 1));
    const stops = own.map((bundle, slot) => {
      const [x, y] = stopPlaces(scene)[slot]!;
      const number = isCape ? bundles.length : first + slot + 1;
      return { bundle, number, x: isMirrored ? -x : x, height: height + footing - y };
    });
    return { scene, isMirrored, height, stops };
  });
}
