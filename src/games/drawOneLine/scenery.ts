import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#3c1454', '#6f48b8', '#c6a3ee'],
  ground: '#6a44b4',
  land: 'hills',
  sky: ['clouds'],
  left: () => import('~icons/fluent-emoji-flat/artist-palette'),
  right: () => import('~icons/fluent-emoji-flat/crayon'),
} satisfies Scenery;
