import type { SegmentType } from '../model/bundle';
import { islandArt } from './island';
import { islandColours } from './palettes';
import { pictureAddress } from './picture';
import { Scene } from './Scene';

/** More than the scene's own box: towers and piers stand out over it. The style of `.land` knows these numbers too. */
const frame = '-260 -456 520 640';

/** A scene as a picture. Follows like a signal: until the island's things are there, the land is bare. */
export function scenePicture(island: SegmentType, scene: number): string {
  const art = islandArt(island)?.scenes[scene];
  return pictureAddress(`${island} ${scene} ${art ? 'whole' : 'bare'}`, frame, islandColours(island), () => (
    <Scene art={art} scene={scene} />
  ));
}
