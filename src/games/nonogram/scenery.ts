import type { Scenery } from '../scene/sceneries';

export default {
  card: '#097f57',
  air: ['#076246', '#1d8a60', '#a8dc8c'],
  ground: '#23824b',
  land: 'pixels',
  sky: ['clouds'],
  left: () => import('../../ui/art/games/pictures/nonogram'),
  right: () => import('~icons/fluent-emoji-flat/sunflower'),
} satisfies Scenery;
