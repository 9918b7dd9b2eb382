import { signal } from '@preact/signals';
import type { SegmentType } from '../model/bundle';
import type { BlockName } from './Ground';
import type { Colours } from './palettes';
import type { Look, Picture } from './Thing';

export type Place = readonly [picture: Picture, x: number, y: number, width: number, look?: Look];

/**
 * A stretch of four stops. Everything is measured from the height of its first stop and from the middle
 * of the path; what stands lower stands in front.
 */
export interface SceneArt {
  /** Other land than the stops stand on: floes, balconies. */
  blocks?: readonly (readonly [block: BlockName, x: number, y: number])[];
  /** Painted on the ground, under everything that stands. */
  flat?: readonly Place[];
  things: readonly Place[];
  /** Where the Vimzo of this scene waits. */
  prize?: readonly [x: number, y: number];
  /** Where its ground differs from the island's. */
  colours?: Colours;
}

export interface IslandArt {
  /** Five with four stops and a Vimzo each, then the cape with the last stop and the way on. */
  scenes: readonly SceneArt[];
}

const islands: Record<SegmentType, () => Promise<{ default: IslandArt }>> = {
  iceLand: () => import('./islands/iceLand'),
  tribalJungle: () => import('./islands/tribalJungle'),
  ancientEgypt: () => import('./islands/ancientEgypt'),
  pinkJapan: () => import('./islands/pinkJapan'),
  wizardZone: () => import('./islands/wizardZone'),
  coralReefs: () => import('./islands/coralReefs'),
  robotFactory: () => import('./islands/robotFactory'),
  candyLand: () => import('./islands/candyLand'),
  moon: () => import('./islands/moon'),
};

const ready = signal<Partial<Record<SegmentType, IslandArt>>>({});
const loads = new Map<SegmentType, Promise<void>>();

/** Settles when an island's drawings are there, or can't be had. */
export function loadIslandArt(island: SegmentType): Promise<void> {
  const known = loads.get(island);
  if (known) return known;
  const load = islands[island]().then(
    module => {
      ready.value = { ...ready.value, [island]: module.default };
    },
    // The path can be played without them. The next look asks again.
    () => void loads.delete(island),
  );
  loads.set(island, load);
  return load;
}

/** An island's drawings once they are there; a view that reads them is drawn again then. */
export function islandArt(island: SegmentType): IslandArt | undefined {
  void loadIslandArt(island);
  return ready.value[island];
}
