import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#045035', '#248a60', '#b5dc94'],
  ground: '#18694a',
  land: 'pines',
  sky: ['clouds'],
  left: () => import('../../ui/art/games/pictures/towersOfHanoi'),
  right: () => import('~icons/fluent-emoji-flat/red-paper-lantern'),
} satisfies Scenery;
