import { type RoadmapBundleModel, type VimzoType, vimzoTypes } from './bundle';
import { islandStart } from './entries';
import { lineVimzos } from './generate';
import { hasVimzos } from './home';
import { edgesBefore, islandBundleCount } from './places';
import { isOnIsland } from './rules';

/** The islands and the one-line path have a family each. */
export interface PathVimzo {
  readonly type: VimzoType;
  readonly onIslands: boolean;
}

/** Above the islands the family of the one-line path is won. Then everybody comes by again, in turn. */
const wholeFamily: readonly PathVimzo[] = [
  ...lineVimzos.map(type => ({ type, onIslands: false })),
  ...vimzoTypes.map(type => ({ type, onIslands: true })),
];

/** Who stands beside a bundle. */
export function vimzoBeside(bundle: RoadmapBundleModel): PathVimzo | null {
  if (!hasVimzos()) return null;
  if (isOnIsland(bundle)) {
    const type = bundle.segmentVimzoTypeEnum;
    return type && { type, onIslands: true };
  }
  const type = bundle.vimzoTypeEnum;
  const place = placeAboveIslands(bundle);
  if (type && place !== undefined) return wholeFamily[place % wholeFamily.length]!;
  return type && { type, onIslands: false };
}

/** How many Vimzos stand between the islands and a stop above them. */
function placeAboveIslands({ bundleGlobalIndex: index }: RoadmapBundleModel): number | undefined {
  const end = (islandStart.value ?? Number.POSITIVE_INFINITY) + islandBundleCount;
  return index < end ? undefined : edgesBefore(index) - edgesBefore(end);
}

/** Later ones of the one-line path were won before. */
const newVimzosEnd = 56;
/** The first Vimzo of an island comes with the island. */
const comesWithIsland = (slot: number | null) => slot !== null && slot <= 2;

/** The new Vimzo that finishing a bundle wins. */
export function vimzoWonBy(bundle: RoadmapBundleModel): PathVimzo | null {
  const isNew = isOnIsland(bundle)
    ? !comesWithIsland(bundle.bundleIndexWithinSegment)
    : islandStart.value === undefined
      ? bundle.bundleGlobalIndex < newVimzosEnd
      : (placeAboveIslands(bundle) ?? Number.POSITIVE_INFINITY) < lineVimzos.length;
  return isNew ? vimzoBeside(bundle) : null;
}
