import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#42134f', '#8a3a7c', '#f0a08c'],
  ground: '#6b2862',
  land: 'peaks',
  sky: ['stars', 'clouds'],
  left: () => import('~icons/fluent-emoji-flat/cactus'),
  right: () => import('~icons/fluent-emoji-flat/feather'),
} satisfies Scenery;
