import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#005754', '#13857a', '#a5d8a8'],
  ground: '#177a62',
  land: 'bushes',
  sky: ['clouds'],
  left: () => import('../../ui/art/games/pictures/crosswords'),
  right: () => import('~icons/fluent-emoji-flat/tulip'),
} satisfies Scenery;
