import type { GameDetails } from '../details';

export default {
  trains: { decisionMaking: 1, problemSolving: 2, visualProcessing: 3 },
  voice: { body: 'harp', step: 2 },
  sounds: ['appear', 'correct', 'wrong', 'startSelecting', 'done', 'drawing'],
  difficultyControlParams: { growthRate: 0.001, wavelength: 991, amplitude: 0.03 },
  difficultyWeights: { wordAlignment: 0.7, distance: 0, edgeWords: 0.3 },
  hasTimeLimit: false,
  sizes: [
    [0, '7', '7', '8'],
    [20, '8', '8', '9'],
    [60, '8', '9', '9'],
    [100, '9', '9', '10'],
    [200, '9', '10', '10'],
    [300, '10'],
  ],
  seconds: [
    [0, 60],
    [20, 90],
    [60, 120],
    [100, 150],
    [200, 180],
  ],
} satisfies GameDetails;
