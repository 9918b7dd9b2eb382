import type { IslandArt } from '../../island';
import cloud from '../../things/cloud.svg?raw';
import crystal from '../../things/crystal.svg?raw';
import lamp from '../../things/lamp.svg?raw';
import toolbox from '../../things/toolbox.svg?raw';
import cheeseCart from './cheeseCart.svg?raw';
import cheeseMine from './cheeseMine.svg?raw';
import crash from './crash.svg?raw';
import crater from './crater.svg?raw';
import earth from './earth.svg?raw';
import ferry from './ferry.svg?raw';
import flag from './flag.svg?raw';
import launchPad from './launchPad.svg?raw';
import luggage from './luggage.svg?raw';
import mouse from './mouse.svg?raw';
import nibbledMoon from './nibbledMoon.svg?raw';
import noEntry from './noEntry.svg?raw';
import observatory from './observatory.svg?raw';
import pinkPlanet from './pinkPlanet.svg?raw';
import pip from './pip.svg?raw';
import pipWithPot from './pipWithPot.svg?raw';
import satellite from './satellite.svg?raw';
import saucerRepair from './saucerRepair.svg?raw';
import spark from './spark.svg?raw';
import tent from './tent.svg?raw';

export default {
  scenes: [
    {
      flat: [
        [cloud, -146, 219, 205],
        [cloud, 144, 233, 242],
      ],
      things: [
        [crater, -118, -96, 46],
        [crater, 134, -74, 44],
        [crater, -40, -204, 50],
        [crystal, -96, -168, 42],
        [tent, 134, -130, 64],
        [noEntry, -8, -44, 42],
        [crash, -84, 14, 138],
        [pip, -34, 52, 42, { hops: true }],
      ],
      prize: [112, -256],
    },
    {
      blocks: [['balcony', 90, -10]],
      things: [
        [spark, 127, -290, 14],
        [crater, -136, 16, 44],
        [crater, 28, -116, 52],
        [crater, -136, -150, 40],
        [pinkPlanet, 138, -170, 100, { floats: true }],
        [crystal, -142, -60, 42],
        [observatory, 90, 4, 106],
        [lamp, 20, 52, 20],
      ],
      prize: [-116, -256],
    },
    {
      colours: {
        '--wall': '#ffcb3d',
        '--root': '#e39a1f',
        '--dip': '#ffe9ad',
        '--lip': '#f4f1fd',
        '--drip': '13',
      },
      things: [
        [spark, -151, -200, 18],
        [spark, -113, 46, 14],
        [crater, -30, 0, 50],
        [crater, 138, -104, 44],
        [crater, -36, -212, 44],
        [cheeseMine, -18, -78, 116],
        [nibbledMoon, -134, -70, 96, { floats: true }],
        [cheeseCart, 132, 6, 54],
        [lamp, -20, 52, 20],
      ],
      prize: [112, -256],
    },
    {
      blocks: [['balcony', 90, -10]],
      things: [
        [spark, 164, -126, 16],
        [crater, 28, -128, 54],
        [crater, -136, -128, 44],
        [satellite, 138, -200, 60, { floats: true }],
        [saucerRepair, 90, 6, 118],
        [toolbox, -136, 6, 42],
        [pipWithPot, 16, 46, 44, { hops: true }],
        [lamp, -106, 46, 20],
      ],
      prize: [-116, -256],
    },
    {
      blocks: [['balcony', -90, -24]],
      things: [
        [spark, -142, -160, 16],
        [crater, -16, -176, 50],
        [crater, 140, -120, 40],
        [earth, -140, -216, 84, { floats: true }],
        [launchPad, -80, -4, 130],
        [mouse, 132, 8, 42, { hops: true }],
        [lamp, -20, 52, 20],
      ],
      prize: [112, -256],
    },
    {
      flat: [],
      things: [
        [ferry, 34, -136, 130, { floats: true }],
        [spark, -152, -214, 16],
        [spark, 160, -120, 20],
        [luggage, 46, -24, 38],
        [flag, -108, -18, 46],
        [mouse, 92, 14, 42, { hops: true }],
        [lamp, 20, 52, 20],
      ],
    },
  ],
} satisfies IslandArt;
