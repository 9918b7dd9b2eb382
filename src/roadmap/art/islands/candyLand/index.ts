import type { IslandArt } from '../../island';
import cloud from '../../things/cloud.svg?raw';
import lamp from '../../things/lamp.svg?raw';
import ant from './ant.svg?raw';
import antTrail from './antTrail.svg?raw';
import antWithCherry from './antWithCherry.svg?raw';
import cake from './cake.svg?raw';
import cherry from './cherry.svg?raw';
import coneHouse from './coneHouse.svg?raw';
import den from './den.svg?raw';
import ferry from './ferry.svg?raw';
import floss from './floss.svg?raw';
import flyingAnt from './flyingAnt.svg?raw';
import fountain from './fountain.svg?raw';
import fullAnt from './fullAnt.svg?raw';
import gumdrop from './gumdrop.svg?raw';
import lolly from './lolly.svg?raw';
import rubberDuck from './rubberDuck.svg?raw';
import slice from './slice.svg?raw';
import sprinkles from './sprinkles.svg?raw';
import sunbather from './sunbather.svg?raw';
import swan from './swan.svg?raw';
import teapot from './teapot.svg?raw';

export default {
  scenes: [
    {
      blocks: [
        ['smallFloe', -150, 178],
        ['tinyFloe', -118, 196],
      ],
      flat: [[sprinkles, 121, 28, 54]],
      things: [
        [lamp, -60, -256, 20],
        [teapot, -86, -100, 122],
        [lolly, 142, -98, 40, { own: '#6fd3c1' }],
        [gumdrop, 140, 0, 42, { own: '#ffc94f' }],
        [gumdrop, -128, 8, 46],
        [antWithCherry, -40, 26, 70, { hops: true }],
      ],
      prize: [110, -248],
    },
    {
      colours: { '--lip': '#ffe09a', '--wall': '#ffbe6e', '--root': '#d98a4a' },
      blocks: [['tinyFloe', 118, -44]],
      flat: [[sprinkles, -121, 28, 54, { mirrored: true }]],
      things: [
        [lamp, 60, -256, 20],
        [coneHouse, 34, -140, 88],
        [rubberDuck, 138, -125, 70, { swims: true }],
        [lolly, -142, -46, 42, { own: '#ffb03c' }],
        [sunbather, 30, -22, 92],
        [ant, 30, 36, 58, { hops: true, extra: true }],
      ],
      prize: [-112, -252],
    },
    {
      colours: { '--lip': '#b87550', '--wall': '#93573b', '--root': '#683a29' },
      blocks: [
        ['tinyFloe', -160, -108],
        ['smallFloe', -134, -88],
      ],
      flat: [[sprinkles, 121, 28, 54]],
      things: [
        [lamp, -60, -256, 20],
        [fountain, -28, -120, 92],
        [lolly, 144, -120, 38, { own: '#ffb03c' }],
        [gumdrop, 144, -56, 42, { own: '#a5643f' }],
        [antTrail, -28, -26, 36],
        [antWithCherry, -30, 34, 66, { hops: true, extra: true }],
      ],
      prize: [114, -252],
    },
    {
      colours: { '--lip': '#d3c6ff', '--wall': '#b19cf2', '--root': '#8168cf' },
      flat: [[sprinkles, -121, 28, 54, { mirrored: true }]],
      things: [
        [lamp, 60, -256, 20],
        [den, 34, -116, 84],
        [flyingAnt, 136, -60, 78, { extra: true }],
        [floss, -140, -50, 52, { own: '#c9b8ff' }],
        [floss, 42, 4, 56, { own: '#9fdcf5' }],
      ],
      prize: [-112, -250],
    },
    {
      flat: [[sprinkles, 121, 28, 54]],
      things: [
        [cherry, 108, -300, 32, { extra: true }],
        [cake, 108, -216, 120],
        [ant, 134, -136, 56, { hops: true, mirrored: true }],
        [swan, -138, -110, 54, { swims: true }],
        [lolly, 142, -22, 40],
        [gumdrop, -30, 30, 42, { own: '#ffc94f' }],
      ],
      prize: [-30, -104],
    },
    {
      flat: [
        [cloud, -147, -175, 149],
        [cloud, 153, -215, 167],
        [cloud, 169, -101, 149],
        [cloud, -173, -73, 167],
      ],
      things: [
        [ferry, 34, -128, 100, { floats: true }],
        [lolly, -132, -26, 40],
        [lolly, 112, -24, 36, { own: '#6fd3c1' }],
        [slice, 72, 20, 76],
        [fullAnt, -108, 26, 70],
      ],
    },
  ],
} satisfies IslandArt;
