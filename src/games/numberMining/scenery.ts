import type { Scenery } from '../scene/sceneries';

export default {
  air: ['#332553', '#55397f', '#a06fb0'],
  ground: '#432a68',
  land: 'peaks',
  sky: ['cave', 'lights'],
  left: () => import('~icons/fluent-emoji-flat/gem-stone'),
  right: () => import('~icons/fluent-emoji-flat/pick'),
} satisfies Scenery;
