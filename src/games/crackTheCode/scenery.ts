import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#303488', '#4a50b8', '#9fa8f0'],
  ground: '#33388f',
  land: 'town',
  sky: ['stars'],
  left: () => import('~icons/fluent-emoji-flat/locked-with-key'),
  right: () => import('~icons/fluent-emoji-flat/old-key'),
} satisfies Scenery;
