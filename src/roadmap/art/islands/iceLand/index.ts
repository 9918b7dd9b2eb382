import type { IslandArt } from '../../island';
import crystal from '../../things/crystal.svg?raw';
import lamp from '../../things/lamp.svg?raw';
import ferry from './ferry.svg?raw';
import fishingHole from './fishingHole.svg?raw';
import fishRack from './fishRack.svg?raw';
import igloo from './igloo.svg?raw';
import jugglingSeal from './jugglingSeal.svg?raw';
import noselessSnowman from './noselessSnowman.svg?raw';
import palace from './palace.svg?raw';
import penguin from './penguin.svg?raw';
import penguins from './penguins.svg?raw';
import penguinWithCarrot from './penguinWithCarrot.svg?raw';
import penguinWithCushion from './penguinWithCushion.svg?raw';
import pine from './pine.svg?raw';
import printInSnow from './printInSnow.svg?raw';
import rabbit from './rabbit.svg?raw';
import seal from './seal.svg?raw';
import sledge from './sledge.svg?raw';
import snowFort from './snowFort.svg?raw';
import snowman from './snowman.svg?raw';
import target from './target.svg?raw';
import whale from './whale.svg?raw';

export default {
  scenes: [
    {
      blocks: [['smallFloe', -160, -306]],
      things: [
        [lamp, -60, -268, 20],
        [pine, -90, -226, 36],
        [pine, -126, -208, 44],
        [noselessSnowman, -112, -116, 76],
        [pine, 136, -70, 44],
        [fishingHole, -32, -62, 78],
        [sledge, -92, 20, 62],
      ],
      prize: [106, -238],
    },
    {
      blocks: [
        ['floe', 134, -170],
        ['tinyFloe', 88, -202],
        ['tinyFloe', -126, 66],
      ],
      things: [
        [lamp, 60, -268, 20],
        [whale, 142, -228, 54, { swims: true }],
        [pine, 58, -216, 38],
        [penguins, 134, -160, 64, { hops: true }],
        [pine, -150, -160, 48],
        [crystal, 48, -150, 40],
        [pine, -118, -144, 36],
        [printInSnow, 22, -44, 74],
        [lamp, 20, 52, 20],
      ],
      prize: [-116, -256],
    },
    {
      blocks: [
        ['balcony', 146, 20],
        ['floe', -132, -112],
      ],
      things: [
        [lamp, -60, -268, 20],
        [fishRack, -24, -122, 78],
        [jugglingSeal, -132, -106, 54, { hops: true }],
        [pine, 128, -62, 36],
        [pine, 158, -36, 44],
        [pine, -38, -14, 40],
        [igloo, 128, 28, 86],
        [lamp, -20, 52, 20],
      ],
      prize: [114, -244],
    },
    {
      blocks: [['floe', 136, -190]],
      things: [
        [lamp, 60, -268, 20],
        [rabbit, 134, -186, 42, { hops: true }],
        [pine, -146, -140, 38],
        [target, 30, -116, 64],
        [pine, -142, -40, 46],
        [snowFort, 34, -14, 80],
        [lamp, 20, 52, 20],
      ],
      prize: [-112, -250],
    },
    {
      blocks: [['balcony', -112, -110]],
      things: [
        [lamp, -60, -268, 20],
        [pine, -42, -186, 40],
        [crystal, 148, -134, 34],
        [palace, -112, -96, 96],
        [crystal, 140, -44, 48],
        [penguinWithCarrot, -28, -8, 56, { hops: true }],
        [lamp, -20, 52, 20],
      ],
      prize: [112, -236],
    },
    {
      blocks: [['smallFloe', 158, -104]],
      things: [
        [ferry, 34, -136, 112, { floats: true }],
        [seal, 158, -100, 36, { hops: true }],
        [pine, 62, -28, 38],
        [pine, -152, -12, 46],
        [pine, 96, -8, 46],
        [penguin, -126, 18, 30, { hops: true }],
        [penguinWithCushion, -92, 30, 44, { hops: true }],
        [snowman, 54, 34, 56],
        [lamp, 20, 52, 20],
      ],
    },
  ],
} satisfies IslandArt;
