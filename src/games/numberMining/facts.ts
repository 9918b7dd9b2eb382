import type { GameFacts } from '../facts';

export default {
  levels: 1315,
  rounds: 5,
  skill: 'attention',
  colour: '#6a49a5',
  showsAccuracy: true,
  defaultPoints: { base: [1, 2, 3], growth: [1, 2, 3], mistake: [-1, -2, -3] },
} satisfies GameFacts;
