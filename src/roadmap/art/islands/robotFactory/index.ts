import type { IslandArt } from '../../island';
import lamp from '../../things/lamp.svg?raw';
import toolbox from '../../things/toolbox.svg?raw';
import belt from './belt.svg?raw';
import cactusHug from './cactusHug.svg?raw';
import cat from './cat.svg?raw';
import cogFlower from './cogFlower.svg?raw';
import drone from './drone.svg?raw';
import electricSheep from './electricSheep.svg?raw';
import hamsterWheel from './hamsterWheel.svg?raw';
import lollipop from './lollipop.svg?raw';
import newHead from './newHead.svg?raw';
import nut from './nut.svg?raw';
import portholes from './portholes.svg?raw';
import ringTree from './ringTree.svg?raw';
import runaway from './runaway.svg?raw';
import sleepingRobot from './sleepingRobot.svg?raw';
import springTree from './springTree.svg?raw';
import teddyBear from './teddyBear.svg?raw';
import wavingRobot from './wavingRobot.svg?raw';
import works from './works.svg?raw';

export default {
  sea: ['#b8cbe8', '#a9bbec', '#b3c2ee', '#bbc7ec', '#c6cfec', '#dcd8f3', '#ffd0e4'],
  scenes: [
    {
      blocks: [
        ['smallFloe', -160, 150],
        ['tinyFloe', -128, 170],
      ],
      flat: [[portholes, -96, -294, 46]],
      things: [
        [lamp, -60, -268, 20],
        [works, -98, -146, 132],
        [ringTree, 140, -66, 42],
        [belt, -92, -58, 126],
        [cogFlower, -128, 24, 24],
        [runaway, -22, 38, 60],
        [lamp, 132, 52, 20],
      ],
      prize: [114, -256],
    },
    {
      flat: [[portholes, 96, -294, 46]],
      things: [
        [lamp, 60, -268, 20],
        [drone, 140, -170, 66],
        [newHead, 30, -74, 108],
        [springTree, -142, -52, 46],
        [toolbox, 40, -8, 36],
        [lamp, 20, 52, 20],
      ],
      prize: [-114, -256],
    },
    {
      blocks: [['floe', -138, -128]],
      flat: [[portholes, -96, -294, 46]],
      things: [
        [lamp, -60, -268, 20],
        [cat, -138, -122, 50],
        [springTree, 140, -92, 44],
        [cactusHug, -32, -86, 104],
        [cogFlower, -44, -10, 24],
        [lamp, -20, 52, 20],
      ],
      prize: [114, -256],
    },
    {
      blocks: [['floe', 134, -96]],
      flat: [[portholes, 96, -294, 46]],
      things: [
        [lamp, 60, -268, 20],
        [ringTree, -144, -92, 42],
        [hamsterWheel, 82, -88, 180],
        [springTree, -122, -54, 34],
        [nut, 30, -14, 28],
        [lamp, 20, 52, 20],
      ],
      prize: [-114, -256],
    },
    {
      things: [
        [electricSheep, -134, -176, 80],
        [sleepingRobot, -28, -84, 112],
        [ringTree, 142, -84, 42],
        [teddyBear, -30, -34, 30],
        [lamp, -20, 52, 20],
      ],
      prize: [114, -256],
    },
    {
      blocks: [
        ['floe', -142, -300],
        ['tinyFloe', -90, -278],
      ],
      things: [
        [lollipop, -140, -294, 58],
        [springTree, -117, -28, 36],
        [ringTree, -153, -6, 42],
        [wavingRobot, 43, 16, 74],
        [cogFlower, -101, 24, 20],
      ],
    },
  ],
} satisfies IslandArt;
