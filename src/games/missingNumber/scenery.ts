import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#093253', '#2c4f9c', '#7f9be8'],
  ground: '#3350b4',
  land: 'blocks',
  sky: ['stars'],
  signs: '1234567',
  left: () => import('../../ui/art/games/pictures/missingNumber'),
  right: () => import('~icons/fluent-emoji-flat/pencil'),
} satisfies Scenery;
