import type { GameDetails } from '../details';

export default {
  trains: { decisionMaking: 1, problemSolving: 2, visualProcessing: 3 },
  voice: { body: 'harp', step: 2 },
  sounds: ['appear', 'correct', 'wrong', 'startSelecting', 'done', 'drawing'],
  difficultyControlParams: { growthRate: -3.3, amplitude: 0 },
  difficultyRanges: { easy: [0, 0.6], medium: [0.2, 0.8], hard: [0.4, 1] },
  difficultyWeights: { wordAlignment: 0.7, distance: 0, edgeWords: 0.3 },
  hasTimeLimit: false,
  sizes: [
    [0, '7', '7', '8'],
    [20, '8', '8', '9'],
    [60, '8', '9', '9'],
    [100, '9', '9', '10'],
    [200, '10', '11', '11'],
  ],
  seconds: [
    [0, 60],
    [20, 90],
    [60, 120],
    [100, 150],
    [200, 180],
  ],
} satisfies GameDetails;
