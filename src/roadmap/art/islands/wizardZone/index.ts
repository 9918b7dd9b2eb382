import type { IslandArt } from '../../island';
import bush from '../../things/bush.svg?raw';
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
import frogOnBook from './frogOnBook.svg?raw';
import hatHouse from './hatHouse.svg?raw';
import hatTree from './hatTree.svg?raw';
import mushroom from './mushroom.svg?raw';
import readingOwl from './readingOwl.svg?raw';
import reelHouse from './reelHouse.svg?raw';
import spiltPotion from './spiltPotion.svg?raw';
import telescope from './telescope.svg?raw';

export default {
  sea: ['#9d87e2', '#7d65d2', '#6a4fc0', '#5d40ad', '#674ebb', '#7560cf', '#4fa6dc'],
  scenes: [
    {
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
      things: [
        [lamp, 60, -268, 20],
        [reelHouse, 40, -136, 80],
        [hatTree, -148, -74, 50],
        [frogOnBook, 142, -64, 64, { swims: true }],
        [hatTree, -122, -52, 36],
        [babyDragon, 38, -16, 106],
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
      things: [
        [lamp, -60, -268, 20],
        [catInBasket, -40, -166, 52],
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
      things: [
        [castle, -101, -90, 172],
        [hatTree, 148, -78, 50],
        [amber, 130, -10, 40],
        [readingOwl, -48, 20, 48],
        [lamp, -20, 52, 20],
      ],
      prize: [128, -232],
    },
    {
      things: [
        [turtle, -136, -176, 44, { swims: true }],
        [bush, -100, -28, 49],
        [hatTree, -142, -12, 46],
        [eggWithGoggles, 62, 28, 62],
        [telescope, -110, 34, 54],
      ],
    },
  ],
} satisfies IslandArt;
