import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#184259', '#2b7893', '#9ad0c8'],
  ground: '#17768a',
  land: 'waves',
  sky: ['clouds'],
  left: () => import('~icons/fluent-emoji-flat/sailboat'),
  right: () => import('~icons/fluent-emoji-flat/compass'),
} satisfies Scenery;
