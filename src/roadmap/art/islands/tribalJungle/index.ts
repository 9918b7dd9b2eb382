import type { IslandArt } from '../../island';
import flamingo from '../../things/flamingo.svg?raw';
import lamp from '../../things/lamp.svg?raw';
import turtle from '../../things/turtle.svg?raw';
import balloons from './balloons.svg?raw';
import canoe from './canoe.svg?raw';
import choir from './choir.svg?raw';
import drums from './drums.svg?raw';
import emptyTable from './emptyTable.svg?raw';
import feast from './feast.svg?raw';
import fern from './fern.svg?raw';
import ferry from './ferry.svg?raw';
import floweringBush from './floweringBush.svg?raw';
import hammock from './hammock.svg?raw';
import hut from './hut.svg?raw';
import loom from './loom.svg?raw';
import monkey from './monkey.svg?raw';
import palm from './palm.svg?raw';
import parrot from './parrot.svg?raw';
import slothOnBranch from './slothOnBranch.svg?raw';
import slothOnTurtle from './slothOnTurtle.svg?raw';
import slothTooLate from './slothTooLate.svg?raw';
import snail from './snail.svg?raw';
import surfboards from './surfboards.svg?raw';
import treeHouse from './treeHouse.svg?raw';
import waterfall from './waterfall.svg?raw';

export default {
  scenes: [
    {
      blocks: [
        ['smallFloe', -158, 158],
        ['tinyFloe', -126, 176],
      ],
      things: [
        [lamp, -60, -268, 20],
        [palm, -104, -96, 78],
        [palm, 134, -76, 88],
        [hut, -48, -70, 82],
        [slothOnBranch, 126, 6, 62],
        [parrot, -32, 42, 38, { hops: true }],
        [drums, -124, 44, 48],
        [floweringBush, -74, 46, 60],
      ],
      prize: [106, -238],
    },
    {
      things: [
        [lamp, 60, -268, 20],
        [fern, -146, -150, 44],
        [canoe, 136, -130, 64, { swims: true }],
        [snail, -142, -104, 34, { hops: true }],
        [treeHouse, 30, -92, 96],
        [slothOnBranch, -138, -30, 54],
        [loom, 34, 6, 58],
        [lamp, 20, 52, 20],
      ],
      prize: [-112, -250],
    },
    {
      blocks: [['floe', -134, -160]],
      things: [
        [lamp, -60, -268, 20],
        [flamingo, -116, -158, 34, { hops: true }],
        [flamingo, -146, -154, 46, { hops: true }],
        [hammock, -22, -78, 96],
        [surfboards, 144, -50, 42],
        [turtle, -140, -50, 42, { swims: true }],
        [floweringBush, -40, -6, 54],
        [lamp, -20, 52, 20],
      ],
      prize: [114, -240],
    },
    {
      things: [
        [lamp, 60, -268, 20],
        [fern, -146, -130, 42],
        [choir, 22, -116, 80],
        [waterfall, 134, -70, 100],
        [fern, -144, -30, 50],
        [slothOnTurtle, 22, -6, 72],
        [lamp, 20, 52, 20],
      ],
      prize: [-112, -250],
    },
    {
      things: [
        [lamp, -60, -268, 20],
        [palm, -48, -174, 62],
        [balloons, 144, -110, 38],
        [canoe, -134, -70, 64, { swims: true }],
        [feast, -22, -60, 96],
        [drums, 144, -20, 38],
        [monkey, -46, 10, 48, { hops: true }],
        [lamp, -20, 52, 20],
      ],
      prize: [112, -236],
    },
    {
      things: [
        [ferry, 34, -136, 112, { floats: true }],
        [emptyTable, 84, -22, 60],
        [palm, -137, -8, 84],
        [floweringBush, -98, 32, 60],
        [slothTooLate, 68, 38, 58, { hops: true }],
        [lamp, 20, 52, 20],
      ],
    },
  ],
} satisfies IslandArt;
