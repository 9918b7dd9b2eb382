import type { GameDetails } from '../details';

export default {
  trains: { intenseFocus: 3, mentalFlexibility: 1 },
  voice: { body: 'glass', step: 0 },
  sounds: ['appear', 'correct', 'wrong', 'note'],
  defaultSeconds: [
    [0, 60],
    [3, 60, 60, 90],
    [5, 60, 90, 90],
    [10, 90],
    [20, 90, 90, 120],
    [30, 90, 120, 120],
    [40, 120],
    [50, 120, 120, 150],
    [70, 120, 150, 150],
    [100, 150],
  ],
  /** Rows and columns. */
  defaultSizes: [
    [0, '2:2', '3:2', '4:2'],
    [1, '3:2', '4:2', '3:3'],
    [3, '4:2', '3:3', '4:3'],
    [6, '3:3', '4:3', '5:3'],
    [10, '4:3', '5:3', '4:4'],
    [15, '5:3', '4:4', '6:3'],
    [22, '4:4', '6:3', '5:4'],
    [30, '6:3', '5:4', '6:4'],
    [40, '5:4', '6:4', '5:5'],
    [55, '6:4', '5:5', '5:6'],
    [75, '5:5', '5:6', '5:7'],
    [100, '5:6', '5:7', '6:6'],
  ],
  fits: (rows = 0, cols = 0) => rows <= 10 && cols <= 10 && rows * cols >= 4,
} satisfies GameDetails;
