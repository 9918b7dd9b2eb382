import type { GameDetails } from '../details';

export default {
  trains: { workingMemory: 3, visualMemory: 1 },
  voice: { body: 'kalimba', step: 1 },
  sounds: ['correct', 'wrong', 'crunch'],
  difficultyControlParams: { growthRate: -3.3, wavelength: 961, amplitude: 0.28 },
  difficultyWeights: { shuffle: 0.6, swap: 0.3 },
  defaultSeconds: [[0, 90]],
  needsWholeScreen: true,
  fits: (more = 0, exchanged = 1) => more <= 10 && exchanged >= 1 && exchanged <= 3,
} satisfies GameDetails;
