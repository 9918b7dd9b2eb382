import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#5c4036', '#93674f', '#f0cfa0'],
  ground: '#75503e',
  land: 'books',
  sky: [],
  signs: 'ABCDENORSTUW',
  left: () => import('~icons/fluent-emoji-flat/books'),
  right: () => import('~icons/fluent-emoji-flat/scroll'),
} satisfies Scenery;
