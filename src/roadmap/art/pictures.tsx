import type { SegmentType } from '../model/bundle';
import { islandArt, type Place } from './island';
import { islandColours } from './palettes';
import { pictureAddress } from './picture';
import { Scene } from './Scene';
import { steepnessOf, Thing } from './Thing';

/** More than the scene's own box: towers and piers stand out over it. The style of `.land` knows these numbers too. */
const sceneFrame = '-260 -456 520 640';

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

/** A thing apart from its land, with the size of its picture. Its foot is in the middle, 10 units above the lower edge. */
export function thingPicture(island: SegmentType, [picture, x, y, width, look]: Place) {
  // Hats and hands stand out over the drawing's frame.
  const size = { width: width * 1.5, height: width * steepnessOf(picture) * 1.5 + 10 };
  const frame = `${-size.width / 2} ${10 - size.height} ${size.width} ${size.height}`;
  const address = pictureAddress(`${island} ${x} ${y} ${picture}`, frame, islandColours(island), () => (
    <Thing picture={picture} x={0} y={0} width={width} {...look} />
  ));
  return { ...size, address };
}
