import type { GameFacts } from '../facts';

export default {
  levels: 1362,
  rounds: 5,
  skill: 'attention',
  colour: '#57b4ee',
  defaultPoints: { base: [7, 11, 15], growth: [1, 2, 3], mistake: [-4, -6, -8] },
} satisfies GameFacts;
