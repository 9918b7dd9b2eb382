import type { SegmentType } from '../model/bundle';
import type { Land } from '../model/places';
import { islandArt } from './island';
import { landColours } from './palettes';
import { pictureAddress } from './picture';
import { Scene } from './Scene';

/** More than the scene's own box: towers and piers stand out over it. The style of `.land` knows these numbers too. */
const sceneFrame = '-260 -456 520 690';

/** A scene in the colours of a land. Follows like a signal: until its things are there, it is bare. */
export function scenePicture(land: Land, from: SegmentType, scene: number): string {
  const art = islandArt(from)?.scenes[scene];
  return pictureAddress(
    `${land} ${from} ${scene} ${art ? 'whole' : 'bare'}`,
    sceneFrame,
    landColours(land),
    () => <Scene art={art} scene={scene} />,
  );
}
