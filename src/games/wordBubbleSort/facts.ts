import type { GameFacts } from '../facts';

export default {
  levels: 120,
  skill: 'language',
  colour: '#2191c9',
  hasDifficulty: false,
  points: { base: 40, growth: 4, mistake: 0.3 },
} satisfies GameFacts;
