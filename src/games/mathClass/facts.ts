import type { GameFacts } from '../facts';

export default {
  levels: 1345,
  rounds: 5,
  skill: 'mentalMath',
  colour: '#b8405f',
  showsAccuracy: true,
  defaultPoints: { base: [9, 14, 20], growth: [1, 2, 3], mistake: [-5, -7, -10] },
  offersChallenge: false,
  offersSkip: false,
} satisfies GameFacts;
