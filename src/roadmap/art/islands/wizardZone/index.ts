import type { IslandArt } from '../../island';
import bush from '../../things/bush.svg?raw';
import glint from '../../things/glint.svg?raw';
import lamp from '../../things/lamp.svg?raw';
import turtle from '../../things/turtle.svg?raw';
import amber from './amber.svg?raw';
import babyDragon from './babyDragon.svg?raw';
import bakery from './bakery.svg?raw';
import castle from './castle.svg?raw';
import catInBasket from './catInBasket.svg?raw';
import dragonInHouse from './dragonInHouse.svg?raw';
import dragonWithLoaf from './dragonWithLoaf.svg?raw';
import eggInCauldron from './eggInCauldron.svg?raw';
import eggWithGoggles from './eggWithGoggles.svg?raw';
import ferry from './ferry.svg?raw';
import frogOnBook from './frogOnBook.svg?raw';
import hatHouse from './hatHouse.svg?raw';
import hatTree from './hatTree.svg?raw';
import mushroom from './mushroom.svg?raw';
import readingOwl from './readingOwl.svg?raw';
import reelHouse from './reelHouse.svg?raw';
import spiltPotion from './spiltPotion.svg?raw';
import telescope from './telescope.svg?raw';

export default {
  scenes: [
    {
      flat: [
        [glint, -150, 184, 8],
        [glint, -13, 94, 12],
        [glint, 124, 4, 15],
        [glint, -79, -92, 8],
        [glint, 58, -182, 12],
        [glint, -145, -272, 15],
      ],
      things: [
        [lamp, -60, -268, 20],
        [hatHouse, -88, -146, 116],
        [hatTree, -148, -70, 46],
        [hatTree, 142, -66, 50],
        [mushroom, -8, -40, 28],
        [bush, 128, -18, 52],
        [eggInCauldron, -76, 12, 84],
        [lamp, 132, 52, 20],
      ],
      prize: [126, -214],
    },
    {
      blocks: [
        ['smallFloe', 150, -196],
        ['tinyFloe', 118, -176],
      ],
      flat: [
        [glint, -8, 28, 8],
        [glint, 129, -62, 12],
        [glint, -74, -152, 15],
        [glint, 63, -248, 8],
      ],
      things: [
        [lamp, 60, -268, 20],
        [reelHouse, 40, -136, 80],
        [hatTree, -148, -74, 50],
        [frogOnBook, 142, -64, 64, { swims: true }],
        [hatTree, -122, -52, 36],
        [babyDragon, 38, -16, 106, { hops: true }],
        [amber, -134, 14, 38],
        [lamp, 20, 52, 20],
      ],
      prize: [-124, -232],
    },
    {
      blocks: [
        ['balcony', -136, -124],
        ['smallFloe', -152, 24],
        ['tinyFloe', -120, 42],
      ],
      flat: [
        [glint, -140, 58, 12],
        [glint, -3, -32, 15],
        [glint, 134, -128, 8],
        [glint, -69, -218, 12],
        [glint, 68, -308, 15],
      ],
      things: [
        [lamp, -60, -268, 20],
        [catInBasket, -40, -166, 52, { hops: true }],
        [bakery, -134, -114, 90],
        [hatTree, 148, -78, 50],
        [hatTree, 124, -54, 36],
        [dragonWithLoaf, -32, -4, 92],
        [mushroom, 134, 10, 28],
        [lamp, -20, 52, 20],
      ],
      prize: [128, -232],
    },
    {
      blocks: [
        ['balcony', 122, -40],
        ['floe', 138, -214],
      ],
      flat: [
        [glint, -135, -8, 8],
        [glint, 2, -98, 12],
        [glint, 139, -188, 15],
        [glint, -64, -284, 8],
      ],
      things: [
        [lamp, 60, -268, 20],
        [amber, 138, -208, 42],
        [bush, 46, -180, 56],
        [dragonInHouse, 68, -34, 154],
        [mushroom, -136, -28, 84],
        [spiltPotion, 50, 8, 42],
        [mushroom, -108, 14, 24],
        [lamp, 20, 52, 20],
      ],
      prize: [-126, -232],
    },
    {
      blocks: [['plateau', -104, -126]],
      flat: [
        [glint, 73, 22, 12],
        [glint, -130, -68, 15],
        [glint, 7, -164, 8],
        [glint, 144, -254, 12],
      ],
      things: [
        [castle, -101, -90, 172],
        [hatTree, 148, -78, 50],
        [amber, 130, -10, 40],
        [readingOwl, -48, 20, 48, { hops: true }],
        [lamp, -20, 52, 20],
      ],
      prize: [128, -232],
    },
    {
      flat: [
        [glint, -59, 52, 15],
        [glint, 78, -44, 8],
        [glint, -125, -134, 12],
      ],
      things: [
        [ferry, 34, -136, 112, { floats: true }],
        [turtle, -136, -176, 44, { swims: true }],
        [bush, -100, -28, 49],
        [hatTree, -142, -12, 46],
        [eggWithGoggles, 62, 28, 62, { hops: true }],
        [telescope, -110, 34, 54],
      ],
    },
  ],
} satisfies IslandArt;
