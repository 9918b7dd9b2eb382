import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#004b7b', '#1a7fb5', '#8fdbe0'],
  ground: '#14739c',
  land: 'waves',
  sky: ['bubbles'],
  signs: 'ABCDENORS',
  left: () => import('~icons/fluent-emoji-flat/tropical-fish'),
  right: () => import('~icons/fluent-emoji-flat/blowfish'),
} satisfies Scenery;
