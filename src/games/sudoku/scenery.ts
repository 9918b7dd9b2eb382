import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#2b3a86', '#6d6fc6', '#efb9c6'],
  ground: '#403c9c',
  land: 'hills',
  sky: ['clouds'],
  signs: '123456789',
  left: () => import('../../ui/art/games/pictures/sudoku'),
  right: () => import('~icons/fluent-emoji-flat/pencil'),
} satisfies Scenery;
