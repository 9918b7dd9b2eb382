import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#066160', '#0f8482', '#7fcdb5'],
  ground: '#0f5f66',
  land: 'town',
  sky: ['stars', 'clouds'],
  left: () => import('../../ui/art/games/pictures/trueDetective'),
  right: () => import('~icons/fluent-emoji-flat/candle'),
} satisfies Scenery;
