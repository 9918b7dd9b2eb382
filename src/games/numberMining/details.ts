import type { GameDetails } from '../details';

export default {
  trains: { intenseFocus: 2, widerAwareness: 3 },
  voice: { body: 'kalimba', step: 0 },
  sounds: ['appear', 'correct', 'wrong', 'note'],
  defaultSeconds: [
    [0, 60],
    [5, 60, 60, 90],
    [10, 60, 90, 90],
    [20, 90, 90, 120],
    [30, 90, 120, 120],
    [40, 120, 120, 150],
    [60, 120, 150, 150],
    [80, 150],
    [140, 150, 180, 150],
  ],
  /** Rows and columns. */
  defaultSizes: [
    [0, '4:2', '3:3', '3:4'],
    [2, '3:3', '5:2', '3:4'],
    [5, '5:2', '4:3', '5:3'],
    [10, '4:3', '5:3', '6:3'],
    [16, '5:3', '4:4', '5:4'],
    [25, '4:4', '6:3', '6:4'],
    [40, '6:3', '5:4', '6:4'],
    [60, '5:4', '6:4', '5:5'],
    [90, '6:4', '5:5', '7:4'],
    [140, '5:5', '6:5', '6:6'],
  ],
  fits: (rows = 0, cols = 0) => rows <= 10 && cols <= 10 && rows * cols > 1,
} satisfies GameDetails;
