import type { GameFacts } from '../facts';

export default {
  levels: 315,
  skill: 'logic',
  colour: '#8a68d8',
  hasDifficulty: false,
  needsSight: true,
  defaultPoints: { base: 90, growth: 14 },
} satisfies GameFacts;
