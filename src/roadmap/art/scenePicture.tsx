import type { SegmentType } from '../model/bundle';
import { islandArt } from './island';
import { islandColours } from './palettes';
import { pictureAddress } from './picture';
import { Scene } from './Scene';

/** More than the scene's own box: towers and piers stand out over it. The style of `.land` knows these numbers too. */
const sceneFrame = '-260 -456 520 690';

/** The land of a scene. Follows like a signal: until the island's things are there, it is bare. */
export function scenePicture(island: SegmentType, scene: number): string {
  const art = islandArt(island)?.scenes[scene];
  return pictureAddress(
    `${island} ${scene} ${art ? 'whole' : 'bare'}`,
    sceneFrame,
    islandColours(island),
    () => <Scene art={art} scene={scene} />,
  );
}
