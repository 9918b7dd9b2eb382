import type { GameDetails } from '../details';

export default {
  trains: { improvedMemory: 3, visualProcessing: 2 },
  voice: { body: 'harp', step: 1 },
  sounds: ['correct', 'wrong', 'flip'],
  difficultyControlParams: { growthRate: 0.001, wavelength: 991, amplitude: 0.03 },
  defaultSeconds: [
    [0, 90],
    [8, 90, 90, 120],
    [20, 90, 120, 120],
    [40, 120, 120, 160],
    [60, 120, 160, 240],
    [100, 160, 240, 300],
  ],
  /** Rows, columns, and how often two cards trade places. */
  defaultSizes: [
    [0, '2:2', '3:2', '4:2'],
    [2, '3:2', '4:2', '4:3'],
    [8, '4:2', '4:3', '4:4'],
    [20, '4:3', '4:4', '5:4'],
    [40, '4:4', '5:4', '6:4'],
    [60, '5:4', '6:4', '6:5'],
    [100, '6:4', '6:5', '6:6'],
  ],
  fits: (rows = 0, cols = 0, trades = 0) =>
    rows <= 8 && cols <= 8 && rows * cols >= 4 && (rows * cols) % 2 === 0 && trades <= (rows * cols) / 4,
} satisfies GameDetails;
