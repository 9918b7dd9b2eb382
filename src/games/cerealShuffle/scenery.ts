import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#8f3f60', '#c56a8c', '#f8c3b4'],
  ground: '#a1456a',
  land: 'waves',
  sky: ['awning'],
  left: () => import('../../ui/art/games/pictures/cerealShuffle'),
  right: () => import('~icons/fluent-emoji-flat/glass-of-milk'),
} satisfies Scenery;
