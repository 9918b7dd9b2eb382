import type { GameFacts } from '../facts';

export default {
  levels: 158,
  skill: 'logic',
  colour: '#6fbf74',
  hasDifficulty: false,
  defaultPoints: { base: 110, growth: 18 },
  isLong: true,
} satisfies GameFacts;
