import type { ComponentType, JSX } from 'preact';
import bear from '~icons/fluent-emoji-flat/bear';
import pufferfish from '~icons/fluent-emoji-flat/blowfish';
import cat from '~icons/fluent-emoji-flat/cat-face';
import cow from '~icons/fluent-emoji-flat/cow-face';
import crab from '~icons/fluent-emoji-flat/crab';
import dog from '~icons/fluent-emoji-flat/dog-face';
import donkey from '~icons/fluent-emoji-flat/donkey';
import bird_01 from '~icons/fluent-emoji-flat/dove';
import duck from '~icons/fluent-emoji-flat/duck';
import elephant from '~icons/fluent-emoji-flat/elephant';
import sheep from '~icons/fluent-emoji-flat/ewe';
import fish_01 from '~icons/fluent-emoji-flat/fish';
import bird_02 from '~icons/fluent-emoji-flat/flamingo';
import fox from '~icons/fluent-emoji-flat/fox';
import giraffe from '~icons/fluent-emoji-flat/giraffe';
import goat from '~icons/fluent-emoji-flat/goat';
import chicken from '~icons/fluent-emoji-flat/hatching-chick';
import hippopotamus from '~icons/fluent-emoji-flat/hippopotamus';
import jellyfish from '~icons/fluent-emoji-flat/jellyfish';
import koala from '~icons/fluent-emoji-flat/koala';
import lion_2 from '~icons/fluent-emoji-flat/leopard';
import lion_01 from '~icons/fluent-emoji-flat/lion';
import monkey from '~icons/fluent-emoji-flat/monkey-face';
import deer from '~icons/fluent-emoji-flat/moose';
import octopus from '~icons/fluent-emoji-flat/octopus';
import owl from '~icons/fluent-emoji-flat/owl';
import ox from '~icons/fluent-emoji-flat/ox';
import panda from '~icons/fluent-emoji-flat/panda';
import tropicBird from '~icons/fluent-emoji-flat/parrot';
import penguin from '~icons/fluent-emoji-flat/penguin';
import pig from '~icons/fluent-emoji-flat/pig-face';
import rabbit from '~icons/fluent-emoji-flat/rabbit-face';
import racoon from '~icons/fluent-emoji-flat/raccoon';
import cockerel from '~icons/fluent-emoji-flat/rooster';
import seal from '~icons/fluent-emoji-flat/seal';
import snake from '~icons/fluent-emoji-flat/snake';
import tiger from '~icons/fluent-emoji-flat/tiger-face';
import fish_02 from '~icons/fluent-emoji-flat/tropical-fish';
import turtle from '~icons/fluent-emoji-flat/turtle';
import type { Animal } from './animals';
import { Seahorse } from './Seahorse';

export const pictures: Record<Animal, ComponentType<JSX.SVGAttributes<SVGSVGElement>>> = {
  dog,
  rabbit,
  seal,
  sheep,
  tiger,
  turtle,
  bear,
  goat,
  panda,
  bird_02,
  lion_2,
  bird_01,
  cow,
  donkey,
  owl,
  giraffe,
  crab,
  cat,
  racoon,
  elephant,
  ox,
  hippopotamus,
  jellyfish,
  cockerel,
  seahorse: Seahorse,
  snake,
  penguin,
  koala,
  pufferfish,
  duck,
  fish_01,
  monkey,
  'tropic bird': tropicBird,
  fox,
  fish_02,
  pig,
  chicken,
  deer,
  lion_01,
  octopus,
};
