import type { GameFacts } from '../facts';

export default {
  levels: 1313,
  rounds: 5,
  skill: 'memory',
  colour: '#3c9270',
  points: { base: [7, 10, 15], growth: [1, 2, 3], growsUntil: 150, mistake: 0.5 },
} satisfies GameFacts;
