import type { GameDetails } from '../details';

export default {
  trains: { improvedMemory: 3, visualProcessing: 2 },
  voice: { body: 'harp', step: 1 },
  sounds: ['correct', 'wrong', 'flip'],
  difficultyControlParams: { growthRate: 0.001, wavelength: 991, amplitude: 0.03 },
  difficultyWeights: { groupability: 1 },
  seconds: [
    [0, 90],
    [2, 90, 90, 110],
    [6, 90, 110, 140],
    [15, 110, 140, 175],
    [35, 140, 175, 210],
    [80, 175, 210, 260],
    [180, 210, 260, 310],
  ],
  /** Rows and columns. */
  sizes: [
    [0, '3:2', '4:2', '5:2'],
    [2, '4:2', '5:2', '4:3'],
    [6, '5:2', '4:3', '4:4'],
    [15, '4:3', '4:4', '5:4'],
    [35, '4:4', '5:4', '6:4'],
    [80, '5:4', '6:4', '6:5'],
    [180, '6:4', '6:5', '6:6'],
  ],
} satisfies GameDetails;
