import type { GameDetails } from '../details';

export default {
  trains: { quickArithmeticSkills: 3, accurateEstimations: 2 },
  voice: { body: 'marimba', step: 2 },
  sounds: ['correct', 'wrong', 'chalk'],
  difficultyControlParams: {
    growthRate: 0.6,
    wavelength: 10,
    amplitude: 0,
    isAdaptive: true,
    adaptiveSensitivity: 1,
  },
  defaultSeconds: [[0, 60]],
} satisfies GameDetails;
