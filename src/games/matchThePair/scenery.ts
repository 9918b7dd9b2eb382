import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#1f4a3a', '#35785d', '#aed69c'],
  ground: '#24664a',
  land: 'bushes',
  sky: ['leaves'],
  left: () => import('../../ui/art/games/pictures/matchThePair'),
  right: () => import('~icons/fluent-emoji-flat/game-die'),
} satisfies Scenery;
