import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#0f4a60', '#1a7186', '#5fb0a0'],
  ground: '#124f58',
  land: 'bushes',
  sky: ['lights', 'leaves'],
  left: () => import('../../ui/art/games/pictures/chasingFireflies'),
  right: () => import('~icons/fluent-emoji-flat/herb'),
} satisfies Scenery;
