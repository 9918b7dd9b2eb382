import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#093253', '#1c5a86', '#4a97a8'],
  ground: '#1d5f5a',
  land: 'pines',
  sky: ['stars', 'leaves'],
  left: () => import('~icons/fluent-emoji-flat/owl'),
  right: () => import('~icons/fluent-emoji-flat/mushroom'),
} satisfies Scenery;
