import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#4b1b68', '#7a40a8', '#d49ae0'],
  ground: '#5c2c90',
  land: 'blocks',
  sky: ['clouds'],
  left: () => import('../../ui/art/games/pictures/colorBlock'),
  right: () => import('~icons/fluent-emoji-flat/puzzle-piece'),
} satisfies Scenery;
