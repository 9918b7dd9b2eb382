import type { ComponentType, JSX } from 'preact';
import football from '~icons/fluent-emoji-flat/american-football';
import artistPalette from '~icons/fluent-emoji-flat/artist-palette';
import avocado from '~icons/fluent-emoji-flat/avocado';
import balloon from '~icons/fluent-emoji-flat/balloon';
import banana from '~icons/fluent-emoji-flat/banana';
import blossom from '~icons/fluent-emoji-flat/blossom';
import bowling from '~icons/fluent-emoji-flat/bowling';
import boxingGlove from '~icons/fluent-emoji-flat/boxing-glove';
import bullseye from '~icons/fluent-emoji-flat/bullseye';
import cactus from '~icons/fluent-emoji-flat/cactus';
import cat from '~icons/fluent-emoji-flat/cat-face';
import cherries from '~icons/fluent-emoji-flat/cherries';
import cherryBlossom from '~icons/fluent-emoji-flat/cherry-blossom';
import coconut from '~icons/fluent-emoji-flat/coconut';
import croissant from '~icons/fluent-emoji-flat/croissant';
import cupcake from '~icons/fluent-emoji-flat/cupcake';
import dog from '~icons/fluent-emoji-flat/dog-face';
import doughnut from '~icons/fluent-emoji-flat/doughnut';
import frenchFries from '~icons/fluent-emoji-flat/french-fries';
import frog from '~icons/fluent-emoji-flat/frog';
import die from '~icons/fluent-emoji-flat/game-die';
import globe from '~icons/fluent-emoji-flat/globe-showing-europe-africa';
import star from '~icons/fluent-emoji-flat/glowing-star';
import grapes from '~icons/fluent-emoji-flat/grapes';
import guitar from '~icons/fluent-emoji-flat/guitar';
import hamburger from '~icons/fluent-emoji-flat/hamburger';
import headphone from '~icons/fluent-emoji-flat/headphone';
import iceSkate from '~icons/fluent-emoji-flat/ice-skate';
import joystick from '~icons/fluent-emoji-flat/joystick';
import kite from '~icons/fluent-emoji-flat/kite';
import koala from '~icons/fluent-emoji-flat/koala';
import moon from '~icons/fluent-emoji-flat/last-quarter-moon-face';
import lollipop from '~icons/fluent-emoji-flat/lollipop';
import drum from '~icons/fluent-emoji-flat/long-drum';
import magicWand from '~icons/fluent-emoji-flat/magic-wand';
import microphone from '~icons/fluent-emoji-flat/microphone';
import owl from '~icons/fluent-emoji-flat/owl';
import panda from '~icons/fluent-emoji-flat/panda';
import penguin from '~icons/fluent-emoji-flat/penguin';
import masks from '~icons/fluent-emoji-flat/performing-arts';
import pizza from '~icons/fluent-emoji-flat/pizza';
import puzzlePiece from '~icons/fluent-emoji-flat/puzzle-piece';
import rabbit from '~icons/fluent-emoji-flat/rabbit-face';
import robot from '~icons/fluent-emoji-flat/robot';
import rollerSkate from '~icons/fluent-emoji-flat/roller-skate';
import sailboat from '~icons/fluent-emoji-flat/sailboat';
import saxophone from '~icons/fluent-emoji-flat/saxophone';
import sloth from '~icons/fluent-emoji-flat/sloth';
import snowflake from '~icons/fluent-emoji-flat/snowflake';
import snowman from '~icons/fluent-emoji-flat/snowman-without-snow';
import soccerBall from '~icons/fluent-emoji-flat/soccer-ball';
import iceCream from '~icons/fluent-emoji-flat/soft-ice-cream';
import sun from '~icons/fluent-emoji-flat/sun-with-face';
import sunflower from '~icons/fluent-emoji-flat/sunflower';
import teddyBear from '~icons/fluent-emoji-flat/teddy-bear';
import thread from '~icons/fluent-emoji-flat/thread';
import tiger from '~icons/fluent-emoji-flat/tiger-face';
import umbrella from '~icons/fluent-emoji-flat/umbrella-with-rain-drops';
import gamepad from '~icons/fluent-emoji-flat/video-game';
import violin from '~icons/fluent-emoji-flat/violin';
import wave from '~icons/fluent-emoji-flat/water-wave';
import watermelon from '~icons/fluent-emoji-flat/watermelon';
import yarn from '~icons/fluent-emoji-flat/yarn';
import yoYo from '~icons/fluent-emoji-flat/yo-yo';
import type { Thing } from './things';

export const pictures: Record<Thing, ComponentType<JSX.SVGAttributes<SVGSVGElement>>> = {
  avocado,
  soccerBall,
  grapes,
  boxingGlove,
  sloth,
  umbrella,
  iceSkate,
  gamepad,
  bowling,
  football,
  cupcake,
  globe,
  sailboat,
  robot,
  croissant,
  violin,
  watermelon,
  dog,
  cat,
  rabbit,
  panda,
  frog,
  tiger,
  koala,
  owl,
  penguin,
  pizza,
  frenchFries,
  hamburger,
  doughnut,
  iceCream,
  lollipop,
  coconut,
  cherries,
  banana,
  teddyBear,
  yoYo,
  puzzlePiece,
  joystick,
  bullseye,
  die,
  kite,
  balloon,
  rollerSkate,
  snowman,
  sunflower,
  blossom,
  cherryBlossom,
  sun,
  moon,
  star,
  snowflake,
  wave,
  cactus,
  artistPalette,
  masks,
  microphone,
  headphone,
  saxophone,
  drum,
  guitar,
  thread,
  yarn,
  magicWand,
};
