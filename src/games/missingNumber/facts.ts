import type { GameFacts } from '../facts';

export default {
  levels: 1322,
  rounds: 5,
  skill: 'attention',
  colour: '#4a5fc4',
  showsAccuracy: true,
  defaultPoints: { base: [8, 12, 17], growth: [1, 2, 3], mistake: [-4, -6, -9] },
} satisfies GameFacts;
