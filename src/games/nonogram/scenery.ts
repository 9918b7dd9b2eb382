import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#076246', '#1d8a60', '#a8dc8c'],
  ground: '#23824b',
  land: 'pixels',
  sky: ['clouds'],
  won: { air: ['#3d2a80', '#a5477f', '#ffb979'], ground: '#5a3a78', sky: ['stars', 'clouds'] },
  left: () => import('../../ui/art/games/pictures/nonogram'),
  right: () => import('~icons/fluent-emoji-flat/sunflower'),
} satisfies Scenery;
