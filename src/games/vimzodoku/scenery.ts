import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#0c1b5a', '#2f45a8', '#8f98ea'],
  ground: '#22307f',
  land: 'pines',
  sky: ['stars', 'clouds'],
  left: () => import('~icons/fluent-emoji-flat/castle'),
  right: () => import('../../ui/art/games/pictures/vimzo'),
} satisfies Scenery;
