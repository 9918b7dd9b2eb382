import type { GameFacts } from '../facts';

export default {
  levels: 1325,
  rounds: 5,
  skill: 'memory',
  colour: '#2f66a3',
  showsAccuracy: true,
  defaultPoints: { base: [2, 3, 4], growth: [1, 2, 3], mistake: [-1, -2, -3] },
} satisfies GameFacts;
