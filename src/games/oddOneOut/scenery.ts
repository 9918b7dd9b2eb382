import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#4b2056', '#8a46a0', '#e2a3d6'],
  ground: '#7c3190',
  land: 'bushes',
  sky: ['awning', 'stars'],
  left: () => import('~icons/fluent-emoji-flat/performing-arts'),
  right: () => import('../../ui/art/games/pictures/oddOneOut'),
} satisfies Scenery;
