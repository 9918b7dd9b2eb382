import type { GameFacts } from '../facts';

export default {
  levels: 1372,
  skill: 'logic',
  colour: '#b2377f',
  defaultPoints: { base: [5, 7, 9], growth: [1, 2, 3] },
} satisfies GameFacts;
