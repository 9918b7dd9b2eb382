import type { GameDetails } from '../details';

export default {
  trains: { decisionMaking: 1, problemSolving: 2, visualProcessing: 3 },
  voice: { body: 'harp', step: 2 },
  sounds: ['appear', 'correct', 'wrong', 'startSelecting', 'done', 'drawing'],
  difficultyControlParams: { growthRate: 0.001, wavelength: 991, amplitude: 0.03 },
  difficultyWeights: { wordAlignment: 0.7, distance: 0, edgeWords: 0.3 },
  hasTimeLimit: false,
  defaultSeconds: [[0, 60]],
  fits: (side = 0, directions = 8) => side >= 5 && side <= 14 && directions > 0,
} satisfies GameDetails;
