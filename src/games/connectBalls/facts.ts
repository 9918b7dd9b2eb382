import type { GameFacts } from '../facts';

export default {
  levels: 1341,
  skill: 'logic',
  colour: '#3c72bd',
  defaultPoints: { base: [5, 7, 9], growth: [1, 2, 3] },
} satisfies GameFacts;
