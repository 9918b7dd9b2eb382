import type { GameFacts } from '../facts';

export default {
  levels: 1391,
  skill: 'memory',
  colour: '#f6bd55',
  defaultPoints: { base: 100, growth: 18 },
  isLong: true,
} satisfies GameFacts;
