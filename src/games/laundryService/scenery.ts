import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#23284e', '#3f5ea0', '#9cc9e8'],
  ground: '#3f67a8',
  land: 'bushes',
  sky: ['bubbles', 'awning'],
  left: () => import('../../ui/art/games/pictures/laundryService'),
  right: () => import('~icons/fluent-emoji-flat/soap'),
} satisfies Scenery;
