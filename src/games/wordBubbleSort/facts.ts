import type { GameFacts } from '../facts';

export default {
  levels: 160,
  skill: 'language',
  colour: '#2191c9',
  hasDifficulty: false,
  defaultPoints: { base: [40, 40, 40], growth: [4, 4, 4], improvement: 0 },
} satisfies GameFacts;
