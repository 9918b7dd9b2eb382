import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#384fb4', '#3a86d0', '#8fd8e0'],
  ground: '#94602f',
  land: 'hills',
  sky: ['bubbles'],
  left: () => import('~icons/fluent-emoji-flat/spiral-shell'),
  right: () => import('~icons/fluent-emoji-flat/coral'),
} satisfies Scenery;
