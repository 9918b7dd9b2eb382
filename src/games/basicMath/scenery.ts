import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#043c7e', '#1f6cc0', '#7cc0ee'],
  ground: '#1f66b8',
  land: 'hills',
  sky: ['stall'],
  signs: '+-×÷=',
  left: () => import('~icons/fluent-emoji-flat/abacus'),
  right: () => import('~icons/fluent-emoji-flat/triangular-ruler'),
} satisfies Scenery;
