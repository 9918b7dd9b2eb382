import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#2d598f', '#3f80c4', '#a5d4ee'],
  ground: '#2f66aa',
  land: 'hills',
  sky: ['bubbles'],
  left: () => import('~icons/fluent-emoji-flat/coral'),
  right: () => import('~icons/fluent-emoji-flat/oyster'),
} satisfies Scenery;
