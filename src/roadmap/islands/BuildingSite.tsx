import { Block } from '../art/Ground';
import crane from '../art/islands/ancientEgypt/crane.svg?raw';
import builder from '../art/islands/robotFactory/wavingRobot.svg?raw';
import { islandColours } from '../art/palettes';
import { Thing } from '../art/Thing';
import toolbox from '../art/things/toolbox.svg?raw';
import { IslePicture } from './Isle';

/** Where the next island is still being made. */
export const BuildingSite = () => (
  <IslePicture
    name="building site"
    colours={islandColours('moon')}
    draw={() => (
      <>
        <Block of="islet" />
        <Thing picture={crane} x={-16} y={0} width={84} />
        <Thing picture={toolbox} x={46} y={14} width={34} />
        <Thing picture={builder} x={-46} y={20} width={34} />
      </>
    )}
  />
);
