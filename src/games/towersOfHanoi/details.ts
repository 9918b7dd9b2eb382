import type { GameDetails } from '../details';

export default {
  trains: { decisionMaking: 2, problemSolving: 3, cognitiveProcessing: 1 },
  voice: { body: 'marimba', step: 0 },
  sounds: ['moveDown', 'moveUp'],
  difficultyControlParams: { growthRate: -439.9, wavelength: 961, amplitude: 0.13 },
  difficultyWeights: { complexity: 0.3, pegCount: 0.3, diskCount: 0.4 },
  hasTimeLimit: false,
  repeatsLostBoard: true,
} satisfies GameDetails;
