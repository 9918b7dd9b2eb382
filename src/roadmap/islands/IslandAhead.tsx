import { segmentTypes } from '../model/bundle';
import { roadmap } from '../model/roadmap';
import { BuildingSite } from './BuildingSite';
import { Isle } from './Isle';

/** The next island, still grey, or the place where another one is being made. */
export default function IslandAhead() {
  const island = segmentTypes[roadmap.reachedIsland.value + 1];
  return island ? <Isle island={island} grey /> : <BuildingSite />;
}
