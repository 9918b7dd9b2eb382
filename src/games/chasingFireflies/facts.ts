import type { GameFacts } from '../facts';

export default {
  levels: 1365,
  rounds: 5,
  skill: 'memory',
  colour: '#17566f',
  defaultPoints: { base: [9, 14, 22], growth: [1, 2, 3], mistake: [-5, -9, -13] },
} satisfies GameFacts;
