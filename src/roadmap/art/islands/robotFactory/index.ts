import type { IslandArt } from '../../island';
import cloud from '../../things/cloud.svg?raw';
import lamp from '../../things/lamp.svg?raw';
import toolbox from '../../things/toolbox.svg?raw';
import belt from './belt.svg?raw';
import cactusHug from './cactusHug.svg?raw';
import cat from './cat.svg?raw';
import cogFlower from './cogFlower.svg?raw';
import drone from './drone.svg?raw';
import electricSheep from './electricSheep.svg?raw';
import ferry from './ferry.svg?raw';
import hamsterWheel from './hamsterWheel.svg?raw';
import newHead from './newHead.svg?raw';
import nut from './nut.svg?raw';
import portholes from './portholes.svg?raw';
import ringTree from './ringTree.svg?raw';
import rug from './rug.svg?raw';
import runaway from './runaway.svg?raw';
import sleepingRobot from './sleepingRobot.svg?raw';
import springTree from './springTree.svg?raw';
import teddyBear from './teddyBear.svg?raw';
import wavingRobot from './wavingRobot.svg?raw';
import works from './works.svg?raw';

export default {
  scenes: [
    {
      blocks: [
        ['smallFloe', -160, 150],
        ['tinyFloe', -128, 170],
      ],
      flat: [
        [cloud, -149, 75, 130],
        [cloud, 161, 137, 167],
        [cloud, 151, -313, 149],
        [rug, -90, -36, 136, { own: '#fff0b8' }],
        [portholes, -96, -294, 46],
      ],
      things: [
        [lamp, -60, -268, 20],
        [works, -98, -146, 132],
        [ringTree, 140, -66, 42],
        [belt, -92, -58, 126],
        [cogFlower, -128, 24, 24],
        [runaway, -22, 38, 60, { hops: true }],
        [lamp, 132, 52, 20],
      ],
      prize: [114, -256],
    },
    {
      flat: [
        [cloud, -169, -287, 149],
        [rug, 26, -61, 104, { own: '#ffb6d0' }],
        [cloud, 167, -271, 112],
        [portholes, 96, -294, 46],
      ],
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
      flat: [
        [cloud, 167, -281, 149],
        [rug, -32, -74, 100, { own: '#8fe6dc' }],
        [cloud, -165, -271, 112],
        [portholes, -96, -294, 46],
      ],
      things: [
        [lamp, -60, -268, 20],
        [cat, -138, -122, 50, { hops: true }],
        [springTree, 140, -92, 44],
        [cactusHug, -32, -86, 104],
        [cogFlower, -44, -10, 24],
        [lamp, -20, 52, 20],
      ],
      prize: [114, -256],
    },
    {
      blocks: [['floe', 134, -96]],
      flat: [
        [cloud, -159, -275, 149],
        [rug, 14, -75, 92, { own: '#fff0b8' }],
        [cloud, 167, -271, 112],
        [portholes, 96, -294, 46],
      ],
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
      flat: [
        [cloud, 161, -259, 149],
        [rug, -26, -71, 108, { own: '#c9b6ff' }],
      ],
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
      flat: [
        [cloud, -169, -85, 130],
        [cloud, 176, -226, 130],
        [cloud, -59, -128, 104],
        [cloud, 27, -122, 123],
      ],
      things: [
        [ferry, 34, -136, 100, { floats: true }],
        [springTree, -117, -28, 36],
        [ringTree, -153, -6, 42],
        [wavingRobot, 43, 16, 74, { hops: true }],
        [cogFlower, -101, 24, 20],
      ],
    },
  ],
} satisfies IslandArt;
