import type { GameFacts } from '../facts';

export default {
  levels: 78,
  skill: 'problemSolving',
  colour: '#8ccbed',
  hasDifficulty: false,
  showsAccuracy: true,
  defaultPoints: { base: 2, growth: 0, mistake: -2 },
  offersChallenge: false,
  offersSkip: false,
} satisfies GameFacts;
