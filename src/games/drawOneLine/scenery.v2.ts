import type { Scenery } from '../scene/sceneries';

/** A wooden workshop. */
export default {
  air: ['#4a220e', '#a0622f', '#f0c98d'],
  ground: '#8a4f22',
  land: 'hills',
  sky: ['clouds'],
  left: () => import('~icons/fluent-emoji-flat/wood'),
  right: () => import('~icons/fluent-emoji-flat/pencil'),
} satisfies Scenery;
