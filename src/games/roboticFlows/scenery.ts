import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#50043b', '#8f2a72', '#e88aa8'],
  ground: '#6b1854',
  land: 'town',
  sky: ['lights'],
  left: () => import('~icons/fluent-emoji-flat/robot'),
  right: () => import('~icons/fluent-emoji-flat/gear'),
} satisfies Scenery;
