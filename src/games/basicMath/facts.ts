import type { GameFacts } from '../facts';

export default {
  levels: 1332,
  rounds: 5,
  skill: 'mentalMath',
  colour: '#3e8ee0',
  showsAccuracy: true,
  defaultPoints: { base: [9, 14, 20], growth: [1, 2, 3], mistake: [-5, -7, -10] },
  offersChallenge: false,
  offersSkip: false,
} satisfies GameFacts;
