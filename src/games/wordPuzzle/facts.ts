import type { GameFacts } from '../facts';

export default {
  levels: 1000,
  skill: 'language',
  colour: '#bd8f66',
  defaultPoints: { base: [6, 9, 13], growth: [1, 2, 3] },
} satisfies GameFacts;
