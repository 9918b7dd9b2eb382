import type { GameDetails } from '../details';

export default {
  trains: { intenseFocus: 2, widerAwareness: 3 },
  voice: { body: 'kalimba', step: 0 },
  sounds: ['appear', 'correct', 'wrong', 'note'],
  difficultyWeights: { groupability: 1 },
  seconds: [
    [0, 60],
    [5, 60, 60, 90],
    [12, 60, 90, 90],
    [20, 90, 90, 120],
    [35, 90, 120, 120],
    [60, 120, 120, 150],
    [110, 120, 150, 150],
    [200, 150, 150, 180],
    [300, 150, 180, 180],
  ],
  /** Rows and columns. */
  sizes: [
    [0, '4:2', '3:3', '3:4'],
    [2, '3:3', '5:2', '3:4'],
    [5, '5:2', '4:3', '5:3'],
    [12, '4:3', '5:3', '4:4'],
    [20, '5:3', '4:4', '6:3'],
    [35, '4:4', '6:3', '5:4'],
    [60, '6:3', '5:4', '6:4'],
    [110, '5:4', '6:4', '5:5'],
    [200, '6:4', '5:5', '7:4'],
    [300, '5:5', '7:4', '6:5'],
  ],
} satisfies GameDetails;
