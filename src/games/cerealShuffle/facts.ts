import type { GameFacts } from '../facts';

export default {
  levels: 1331,
  rounds: 5,
  skill: 'language',
  colour: '#f39db4',
  defaultPoints: { base: [8, 12, 16], growth: [1, 2, 3], mistake: [-4, -6, -8] },
} satisfies GameFacts;
