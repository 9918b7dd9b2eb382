import type { GameFacts } from '../facts';

export default {
  levels: 315,
  skill: 'logic',
  colour: '#8a68d8',
  hasDifficulty: false,
  points: { base: 90, growth: 14 },
} satisfies GameFacts;
