import type { IslandArt } from '../../island';
import lamp from '../../things/lamp.svg?raw';
import turtle from '../../things/turtle.svg?raw';
import blowfish from './blowfish.svg?raw';
import branch from './branch.svg?raw';
import cabin from './cabin.svg?raw';
import clam from './clam.svg?raw';
import coralGarden from './coralGarden.svg?raw';
import crabWithBucket from './crabWithBucket.svg?raw';
import crabWithBulb from './crabWithBulb.svg?raw';
import crabWithCrown from './crabWithCrown.svg?raw';
import crabWithHorn from './crabWithHorn.svg?raw';
import crabWithTeapot from './crabWithTeapot.svg?raw';
import dolphin from './dolphin.svg?raw';
import drum from './drum.svg?raw';
import drummer from './drummer.svg?raw';
import fan from './fan.svg?raw';
import ferry from './ferry.svg?raw';
import fish from './fish.svg?raw';
import jellyfish from './jellyfish.svg?raw';
import kelp from './kelp.svg?raw';
import lifebuoy from './lifebuoy.svg?raw';
import lighthouse from './lighthouse.svg?raw';
import palace from './palace.svg?raw';
import postbox from './postbox.svg?raw';
import reef from './reef.svg?raw';
import seahorse from './seahorse.svg?raw';
import seahorse2 from './seahorse2.svg?raw';
import shellHome from './shellHome.svg?raw';
import stage from './stage.svg?raw';
import sunshade from './sunshade.svg?raw';
import tubes from './tubes.svg?raw';
import wreck from './wreck.svg?raw';

export default {
  scenes: [
    {
      blocks: [
        ['smallFloe', -158, 160],
        ['tinyFloe', -124, 178],
      ],
      things: [
        [reef, -6, 184, 76],
        [branch, -150, -290, 48, { own: '#ffb02e' }],
        [cabin, -122, -176, 50, { own: '#ff6f91' }],
        [cabin, -76, -170, 50, { own: '#2bbfc4' }],
        [cabin, -30, -164, 50, { own: '#ffb02e' }],
        [coralGarden, 134, -88, 62, { own: '#ff6f91' }],
        [sunshade, -100, -58, 94],
        [lifebuoy, -122, 20, 44],
        [crabWithBucket, -42, 32, 68, { hops: true }],
        [lamp, 132, 52, 20],
      ],
      prize: [102, -236],
    },
    {
      blocks: [
        ['floe', 138, -86],
        ['tinyFloe', 96, -56],
      ],
      things: [
        [reef, 142, -196, 76],
        [tubes, 150, -290, 44, { own: '#2bbfa6' }],
        [fan, -134, -100, 56, { own: '#ff6f91' }],
        [wreck, 28, -88, 104],
        [clam, 138, -80, 56, { own: '#ff8fb0' }],
        [turtle, 140, 24, 42, { swims: true }],
        [crabWithTeapot, 28, 30, 66, { hops: true }],
      ],
      prize: [-112, -250],
    },
    {
      blocks: [['balcony', -132, -96]],
      things: [
        [reef, -140, 40, 80],
        [branch, -150, -290, 48, { own: '#8f78d6' }],
        [jellyfish, -94, -224, 32, { own: '#b98cf0' }],
        [jellyfish, -170, -186, 28, { own: '#ff8fb0' }],
        [jellyfish, -92, -160, 24, { own: '#ff8fb0' }],
        [kelp, -40, -126, 40],
        [coralGarden, 134, -100, 66, { own: '#ff6f91' }],
        [lighthouse, -134, -86, 66],
        [crabWithBulb, -28, 28, 66, { hops: true }],
      ],
      prize: [112, -250],
    },
    {
      things: [
        [reef, 140, -196, 70],
        [reef, 146, 34, 76],
        [tubes, 150, -290, 44, { own: '#ffb02e' }],
        [stage, 30, -108, 107],
        [drummer, 30, -104, 81],
        [fish, 150, -104, 40, { swims: true }],
        [drum, 58, -96, 29, { own: '#ff4f7b' }],
        [drum, 2, -96, 29, { own: '#2bbfc4' }],
        [tubes, -134, -96, 56, { own: '#ff6f91' }],
        [blowfish, 116, -58, 38, { swims: true }],
        [crabWithHorn, 28, 30, 66, { hops: true }],
      ],
      prize: [-112, -250],
    },
    {
      blocks: [['court', -116, -88]],
      things: [
        [reef, -136, -222, 70],
        [coralGarden, 134, -100, 66, { own: '#ff4f6e' }],
        [palace, -116, -76, 112],
        [seahorse, -150, -62, 27],
        [seahorse2, -82, -62, 27],
        [crabWithCrown, -24, 30, 66, { hops: true }],
        [dolphin, -140, 46, 48, { swims: true }],
      ],
      prize: [112, -250],
    },
    {
      things: [
        [ferry, 34, -136, 112, { floats: true }],
        [kelp, 99, -12, 36],
        [shellHome, -119, 22, 104],
        [coralGarden, 55, 26, 70, { own: '#ff6f91' }],
        [postbox, -77, 54, 25],
      ],
    },
  ],
} satisfies IslandArt;
