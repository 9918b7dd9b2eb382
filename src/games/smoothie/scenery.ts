import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#1c2257', '#6a3a86', '#ee8c8c'],
  ground: '#c9406c',
  land: 'waves',
  sky: ['bubbles', 'awning'],
  left: () => import('~icons/fluent-emoji-flat/pineapple'),
  right: () => import('~icons/fluent-emoji-flat/watermelon'),
} satisfies Scenery;
