import type { GameFacts } from '../facts';

export default {
  levels: 1313,
  rounds: 5,
  skill: 'memory',
  colour: '#3c9270',
  defaultPoints: { base: [7, 10, 15], growth: [1, 2, 3], mistake: [-4, -6, -8] },
} satisfies GameFacts;
