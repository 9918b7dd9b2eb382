import type { GameFacts } from '../facts';

export default {
  levels: 1369,
  skill: 'logic',
  colour: '#ff8a7a',
  defaultPoints: { base: [4, 6, 8], growth: [1, 2, 3] },
} satisfies GameFacts;
