import { loadIslandArt } from '../art/island';
import { segmentTypes } from '../model/bundle';
import { roadmap } from '../model/roadmap';

/** Has the island there that the player is on: home then opens on it whole. */
export const prepareIsland = (): Promise<void> => loadIslandArt(segmentTypes[roadmap.reachedIsland.peek()]!);
