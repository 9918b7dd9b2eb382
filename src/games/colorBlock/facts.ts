import type { GameFacts } from '../facts';

export default {
  levels: 1000,
  skill: 'logic',
  colour: '#7a45bb',
  defaultPoints: { base: [4, 6, 8], growth: [1, 2, 3] },
  offersChallenge: false,
} satisfies GameFacts;
