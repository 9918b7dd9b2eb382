import type { IslandArt } from '../../island';
import lamp from '../../things/lamp.svg?raw';
import alarmClock from './alarmClock.svg?raw';
import bamboo from './bamboo.svg?raw';
import bridge from './bridge.svg?raw';
import carpFlags from './carpFlags.svg?raw';
import castle from './castle.svg?raw';
import cherryTree from './cherryTree.svg?raw';
import dojo from './dojo.svg?raw';
import duck from './duck.svg?raw';
import ferry from './ferry.svg?raw';
import koi from './koi.svg?raw';
import lantern from './lantern.svg?raw';
import lawn from './lawn.svg?raw';
import mat from './mat.svg?raw';
import parasol from './parasol.svg?raw';
import petals from './petals.svg?raw';
import pine from './pine.svg?raw';
import plank from './plank.svg?raw';
import rockGarden from './rockGarden.svg?raw';
import snail from './snail.svg?raw';
import snailShade from './snailShade.svg?raw';
import snailTrail from './snailTrail.svg?raw';
import steppingStones from './steppingStones.svg?raw';
import teaHouse from './teaHouse.svg?raw';
import teaSeat from './teaSeat.svg?raw';

export default {
  scenes: [
    {
      blocks: [
        ['smallFloe', -158, 158],
        ['tinyFloe', -126, 176],
      ],
      things: [
        [petals, -60, -158, 60],
        [cherryTree, 130, -196, 70],
        [cherryTree, -110, -176, 112],
        [teaSeat, -96, -66, 92],
        [carpFlags, 140, -62, 66],
        [snail, -20, 44, 46, { hops: true }],
        [lamp, 132, 46, 20],
      ],
      prize: [-104, 42],
    },
    {
      blocks: [['yard', 134, -170]],
      things: [
        [steppingStones, 36, -182, 95],
        [rockGarden, 20, -124, 104],
        [teaHouse, 134, -162, 104],
        [pine, -136, -160, 50],
        [snail, 55, -80, 40, { hops: true }],
        [pine, -138, -74, 66],
        [duck, 122, 2, 34, { swims: true }],
        [duck, 158, 14, 24, { swims: true }],
        [lamp, 20, 52, 20],
      ],
      prize: [-112, -248],
    },
    {
      blocks: [['yard', -134, -170]],
      things: [
        [steppingStones, -36, -182, 95, { mirrored: true }],
        [mat, -26, -104, 92],
        [dojo, -134, -162, 104],
        [bamboo, 142, -160, 46],
        [bamboo, 142, -66, 62],
        [plank, -26, -66, 80],
        [snail, -25, -63, 41, { hops: true }],
        [koi, -132, 0, 50],
        [koi, -150, 30, 40],
        [lamp, -20, 52, 20],
      ],
      prize: [112, -252],
    },
    {
      blocks: [['rock', 160, -126]],
      things: [
        [lawn, 34, -172, 84],
        [lawn, -138, -104, 62],
        [petals, 140, -50, 60],
        [snailShade, 109, -142, 48],
        [cherryTree, 162, -130, 70],
        [parasol, 34, -126, 58, { own: '#3f93d6' }],
        [snail, 104, -110, 42, { hops: true }],
        [bridge, 106, -88, 96],
        [parasol, -138, -64, 52, { own: '#ee4f57' }],
        [duck, 134, 6, 32, { swims: true }],
        [lantern, 24, 44, 40],
      ],
      prize: [-112, -248],
    },
    {
      blocks: [['yard', -132, -130]],
      things: [
        [steppingStones, -34, -142, 92, { mirrored: true }],
        [petals, -140, 40, 60],
        [snail, -112, -240, 34, { hops: true }],
        [alarmClock, 146, -186, 38],
        [castle, -130, -114, 118],
        [pine, 140, -70, 66],
        [pine, -40, -50, 58],
        [koi, -134, 10, 50],
        [lamp, -20, 52, 20],
      ],
      prize: [106, -254],
    },
    {
      things: [
        [ferry, 34, -136, 112, { floats: true }],
        [snailTrail, 42, -52, 100],
        [cherryTree, 106, -24, 62],
        [cherryTree, -134, -4, 100],
        [lantern, 74, 34, 44],
      ],
    },
  ],
} satisfies IslandArt;
