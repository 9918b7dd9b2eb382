import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#710c24', '#a33149', '#e08a6a'],
  ground: '#7c2f3c',
  land: 'books',
  sky: ['awning'],
  signs: '1+2=3×4',
  left: () => import('~icons/fluent-emoji-flat/books'),
  right: () => import('~icons/fluent-emoji-flat/red-apple'),
} satisfies Scenery;
