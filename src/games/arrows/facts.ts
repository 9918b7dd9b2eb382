import type { GameFacts } from '../facts';

export default {
  levels: 101,
  skill: 'problemSolving',
  colour: '#2d7d97',
  hasDifficulty: false,
  showsAccuracy: true,
  defaultPoints: { base: 2, growth: 0, mistake: -2 },
  offersChallenge: false,
  offersSkip: false,
  saveVersion: 2,
} satisfies GameFacts;
