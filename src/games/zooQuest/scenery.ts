import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#332553', '#8a4a78', '#f3a668'],
  ground: '#9c5536',
  land: 'hills',
  sky: ['clouds', 'leaves'],
  left: () => import('~icons/fluent-emoji-flat/elephant'),
  right: () => import('~icons/fluent-emoji-flat/giraffe'),
} satisfies Scenery;
