import { cape, sceneHeight, stopPlaces } from '../art/Scene';
import { type RoadmapBundleModel, roadmapLevels, type SegmentType, segmentTypes } from '../model/bundle';
import { isIsland, type Land } from '../model/places';
import type { Region } from '../model/roadmap';

/** Units to the right of the path's middle, and up from the path's foot. */
export interface PathPlace {
  readonly x: number;
  readonly height: number;
}

export interface PathStop extends PathPlace {
  readonly bundle: RoadmapBundleModel;
  /** From 1, within its stretch. */
  readonly number: number;
  /** How many stops its stretch has. */
  readonly count: number;
}

/** A piece of land with up to four stops. All are equally high, so that each place is known beforehand. */
export interface PathBox {
  /** Whose things stand on it, and which of that island's scenes it is. */
  readonly island: SegmentType;
  readonly scene: number;
  readonly isMirrored: boolean;
  readonly height: number;
  readonly stops: readonly PathStop[];
}

export interface Stretch {
  readonly land: Land;
  readonly boxes: readonly PathBox[];
}

const perBox = 4;
/** From a box's foot up to its first stop. */
const footing = 70;
/** The water at the path's foot. */
const openWater = 150;

/** The path from its foot up. */
export function stretchesOf(regions: readonly Region[]): Stretch[] {
  let height = openWater;
  return regions.map(({ land, bundles }) => {
    const boxes = boxesOf(land, bundles, height);
    height += boxes.length * sceneHeight;
    return { land, boxes };
  });
}

/** Along the ranks all islands meet again: each piece of land is like one of another island, and a saucer leads on. */
function islandOf(land: Land, box: number, isCape: boolean): SegmentType {
  if (isIsland(land)) return land;
  return isCape ? 'moon' : segmentTypes[(roadmapLevels.indexOf(land) + box) % segmentTypes.length]!;
}

/** Four stops on each piece of land; the last stop has the cape for itself. */
function boxesOf(land: Land, bundles: readonly RoadmapBundleModel[], from: number): PathBox[] {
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
      return { bundle, number, count: bundles.length, x: isMirrored ? -x : x, height: height + footing - y };
    });
    return { island: islandOf(land, i, isCape), scene, isMirrored, height, stops };
  });
}
