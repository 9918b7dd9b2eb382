import type { ComponentType, JSX } from 'preact';
import tickets from '~icons/fluent-emoji-flat/admission-tickets';
import airplane from '~icons/fluent-emoji-flat/airplane';
import backpack from '~icons/fluent-emoji-flat/backpack';
import badminton from '~icons/fluent-emoji-flat/badminton';
import bikini from '~icons/fluent-emoji-flat/bikini';
import camera from '~icons/fluent-emoji-flat/camera';
import museum from '~icons/fluent-emoji-flat/classical-building';
import umbrella from '~icons/fluent-emoji-flat/closed-umbrella';
import compass from '~icons/fluent-emoji-flat/compass';
import creditCard from '~icons/fluent-emoji-flat/credit-card';
import divingMask from '~icons/fluent-emoji-flat/diving-mask';
import banknote from '~icons/fluent-emoji-flat/dollar-banknote';
import flashlight from '~icons/fluent-emoji-flat/flashlight';
import fan from '~icons/fluent-emoji-flat/folding-hand-fan';
import glasses from '~icons/fluent-emoji-flat/glasses';
import gloves from '~icons/fluent-emoji-flat/gloves';
import goggles from '~icons/fluent-emoji-flat/goggles';
import headphone from '~icons/fluent-emoji-flat/headphone';
import boot from '~icons/fluent-emoji-flat/hiking-boot';
import card from '~icons/fluent-emoji-flat/identification-card';
import key from '~icons/fluent-emoji-flat/key';
import keyboard from '~icons/fluent-emoji-flat/keyboard';
import scooter from '~icons/fluent-emoji-flat/kick-scooter';
import lipstick from '~icons/fluent-emoji-flat/lipstick';
import lotion from '~icons/fluent-emoji-flat/lotion-bottle';
import luggage from '~icons/fluent-emoji-flat/luggage';
import phone from '~icons/fluent-emoji-flat/mobile-phone';
import swimsuit from '~icons/fluent-emoji-flat/one-piece-swimsuit';
import book from '~icons/fluent-emoji-flat/open-book';
import purse from '~icons/fluent-emoji-flat/purse';
import razor from '~icons/fluent-emoji-flat/razor';
import shirt from '~icons/fluent-emoji-flat/running-shirt';
import scarf from '~icons/fluent-emoji-flat/scarf';
import seat from '~icons/fluent-emoji-flat/seat';
import shoppingBags from '~icons/fluent-emoji-flat/shopping-bags';
import shorts from '~icons/fluent-emoji-flat/shorts';
import slotMachine from '~icons/fluent-emoji-flat/slot-machine';
import socks from '~icons/fluent-emoji-flat/socks';
import statue from '~icons/fluent-emoji-flat/statue-of-liberty';
import sunglasses from '~icons/fluent-emoji-flat/sunglasses';
import sandal from '~icons/fluent-emoji-flat/thong-sandal';
import ticket from '~icons/fluent-emoji-flat/ticket';
import tower from '~icons/fluent-emoji-flat/tokyo-tower';
import toothbrush from '~icons/fluent-emoji-flat/toothbrush';
import volleyball from '~icons/fluent-emoji-flat/volleyball';
import watch from '~icons/fluent-emoji-flat/watch';
import waterPistol from '~icons/fluent-emoji-flat/water-pistol';
import hat from '~icons/fluent-emoji-flat/womans-hat';
import map from '~icons/fluent-emoji-flat/world-map';
import type { Clue } from './clues';

export const pictures: Record<Clue, ComponentType<JSX.SVGAttributes<SVGSVGElement>>> = {
  bikini,
  hat,
  headphone,
  key,
  phone,
  lotion,
  sunglasses,
  shorts,
  watch,
  bags: shoppingBags,
  luggage,
  badminton,
  goggles,
  card,
  glasses,
  'diving mask': divingMask,
  camera,
  keyboard,
  sandal,
  volleyball,
  'credit card': creditCard,
  book,
  swimsuit,
  toothbrush,
  socks,
  umbrella,
  backpack,
  map,
  tower,
  flashlight,
  banknote,
  slots: slotMachine,
  scooter,
  airplane,
  fan,
  statue,
  pistol: waterPistol,
  shirt,
  tickets,
  razor,
  gloves,
  compass,
  ticket,
  scarf,
  lipstick,
  purse,
  museum,
  seat,
  boot,
};
