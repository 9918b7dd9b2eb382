import type { GameFacts } from '../facts';

export default {
  levels: 1395,
  rounds: 5,
  skill: 'attention',
  colour: '#12a09b',
  showsAccuracy: true,
  defaultPoints: { base: [8, 12, 16], growth: [1, 2, 3], mistake: [-4, -6, -8] },
} satisfies GameFacts;
