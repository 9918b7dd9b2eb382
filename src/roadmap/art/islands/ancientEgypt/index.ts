import type { IslandArt } from '../../island';
import flamingo from '../../things/flamingo.svg?raw';
import lamp from '../../things/lamp.svg?raw';
import blossom from './blossom.svg?raw';
import camel from './camel.svg?raw';
import capOnSledge from './capOnSledge.svg?raw';
import cat from './cat.svg?raw';
import catModel from './catModel.svg?raw';
import catStatue from './catStatue.svg?raw';
import climbingGoat from './climbingGoat.svg?raw';
import crane from './crane.svg?raw';
import datePalm from './datePalm.svg?raw';
import felucca from './felucca.svg?raw';
import ferry from './ferry.svg?raw';
import field from './field.svg?raw';
import goat from './goat.svg?raw';
import goatOnTop from './goatOnTop.svg?raw';
import hippo from './hippo.svg?raw';
import house from './house.svg?raw';
import jars from './jars.svg?raw';
import linen from './linen.svg?raw';
import pool from './pool.svg?raw';
import pyramid from './pyramid.svg?raw';
import reeds from './reeds.svg?raw';
import ripples from './ripples.svg?raw';
import steps from './steps.svg?raw';

export default {
  scenes: [
    {
      colours: { '--top': '#d6e494', '--lit': '#f3f7c4', '--lip': '#aecb72', '--dip': '#f6d58a' },
      things: [
        [lamp, -60, -268, 20],
        [house, -72, -158, 96],
        [datePalm, -138, -92, 72],
        [datePalm, 144, -84, 66],
        [field, -52, -50, 108],
        [reeds, -132, 34, 44],
        [goat, -28, 40, 44, { hops: true }],
        [hippo, 96, 231, 56, { swims: true }],
        [felucca, -92, 268, 118],
      ],
      prize: [114, -246],
    },
    {
      colours: { '--top': '#fcdf9b', '--lit': '#fff3cf', '--dip': '#eebb66' },
      blocks: [['floe', 138, -150]],
      flat: [[ripples, -119, -116, 62]],
      things: [
        [lamp, 60, -268, 20],
        [flamingo, 138, -146, 46, { hops: true }],
        [datePalm, 64, -118, 68],
        [capOnSledge, -138, -70, 60],
        [pool, 28, -44, 108],
        [goat, -132, -22, 42, { hops: true }],
        [lamp, 20, 52, 20],
      ],
      prize: [-116, -250],
    },
    {
      colours: { '--top': '#f7e8cb', '--lit': '#fffaf0', '--lip': '#e8d0a6', '--dip': '#f0c682' },
      blocks: [['yard', -136, -96]],
      flat: [[ripples, -35, -164, 62]],
      things: [
        [lamp, -60, -268, 20],
        [datePalm, 148, -128, 60],
        [catModel, -42, -90, 54],
        [catStatue, -134, -84, 100],
        [capOnSledge, 130, -22, 64],
        [climbingGoat, 149, -21, 40],
        [lamp, -20, 52, 20],
      ],
      prize: [116, -250],
    },
    {
      colours: { '--top': '#fdd2a0', '--lit': '#ffebcf', '--lip': '#f0b57a', '--dip': '#f0b060' },
      blocks: [['yard', 138, -96]],
      flat: [[ripples, -131, -136, 62]],
      things: [
        [lamp, 60, -268, 20],
        [datePalm, 64, -186, 58],
        [house, 140, -84, 92, { own: '#e8703c' }],
        [goatOnTop, -139, -77, 44],
        [linen, 30, -64, 96],
        [capOnSledge, -138, -36, 62],
        [jars, 56, 8, 44],
        [lamp, 20, 52, 20],
      ],
      prize: [-116, -250],
    },
    {
      colours: { '--top': '#fcdf9b', '--lit': '#fff3cf', '--dip': '#eebb66' },
      blocks: [
        ['yard', -134, -70],
        ['smallFloe', -152, 24],
      ],
      flat: [
        [ripples, -29, -186, 62],
        [ripples, 131, -136, 62],
      ],
      things: [
        [goatOnTop, -124, -162, 38],
        [steps, -132, -56, 104],
        [crane, -62, -50, 140],
        [datePalm, 146, -46, 66],
        [lamp, -20, 52, 20],
      ],
      prize: [116, -250],
    },
    {
      colours: { '--top': '#fcdf9b', '--lit': '#fff3cf', '--dip': '#eebb66' },
      things: [
        [ferry, 34, -136, 112, { floats: true }],
        [goatOnTop, -111, -97, 36],
        [datePalm, 100, -18, 66],
        [pyramid, -112, -4, 127],
        [camel, 52, 8, 52, { hops: true }],
        [cat, 88, 32, 36, { hops: true }],
        [blossom, 138, -150, 16],
      ],
    },
  ],
} satisfies IslandArt;
