import type { GameFacts } from '../facts';

export default {
  levels: 1327,
  rounds: 5,
  skill: 'memory',
  colour: '#4c50c6',
  defaultPoints: { base: [11, 16, 24], growth: [1, 2, 3], mistake: [-6, -9, -13] },
  hasTutorial: false,
} satisfies GameFacts;
