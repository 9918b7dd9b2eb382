import type { GameFacts } from '../facts';

export default {
  levels: 1000,
  skill: 'language',
  colour: '#148f80',
  hasDifficulty: false,
  defaultPoints: { base: [10, 12, 15], growth: [2, 2, 2], bonus: 10 },
  takesLearning: true,
} satisfies GameFacts;
