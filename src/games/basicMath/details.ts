import type { GameDetails } from '../details';

export default {
  trains: { quickArithmeticSkills: 3, accurateEstimations: 1 },
  voice: { body: 'marimba', step: 1 },
  sounds: ['correct', 'wrong', 'weigh'],
  difficultyControlParams: {
    growthRate: 0.6,
    wavelength: 10,
    amplitude: 0,
    isAdaptive: true,
    adaptiveSensitivity: 1,
  },
  hasTimeLimit: false,
  defaultSeconds: [[0, 60]],
} satisfies GameDetails;
