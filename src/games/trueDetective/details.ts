import type { GameDetails } from '../details';

export default {
  trains: { intenseFocus: 2, visualProcessing: 3 },
  voice: { body: 'harp', step: 0 },
  sounds: ['appear', 'correct', 'wrong'],
  difficultyWeights: { groupability: 1 },
  difficultyRanges: { easy: [0.2, 0.3], medium: [0.3, 0.6], hard: [0.6, 1] },
  seconds: [
    [0, 75],
    [50, 75, 75, 105],
    [120, 75, 105, 135],
    [300, 105, 135, 150],
  ],
  /** Rows, columns and the ones without a partner. */
  sizes: [
    [0, '3:3:1', '4:3:2', '4:4:2'],
    [3, '4:3:2', '4:4:2', '6:3:2'],
    [15, '4:4:2', '6:3:2', '5:4:2'],
    [50, '6:3:2', '5:4:2', '6:4:2'],
    [120, '5:4:2', '6:4:2', '7:4:2'],
    [300, '6:4:2', '7:4:2', '6:5:2'],
  ],
} satisfies GameDetails;
