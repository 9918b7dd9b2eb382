import type { GameFacts } from '../facts';

export default {
  levels: 600,
  skill: 'logic',
  colour: '#8a3180',
  hasDifficulty: false,
  defaultPoints: { base: 60, growth: 0, improvement: 10 },
} satisfies GameFacts;
