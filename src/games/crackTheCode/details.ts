import type { GameDetails } from '../details';

export default {
  trains: { workingMemory: 3, visualRecall: 1 },
  voice: { body: 'harp', step: 0 },
  sounds: ['correct', 'wrong', 'unlocking', 'tap'],
  difficultyWeights: { symmetry: 0.7, repeatingDigits: 0.3 },
  defaultSeconds: [
    [0, 90],
    [10, 90, 90, 120],
    [25, 90, 120, 150],
    [80, 120, 150, 150],
  ],
  /** Number of digits, then always 1. The configuration also uses the other options of `buildLevel`. */
  defaultSizes: [
    [0, '3:1', '4:1', '5:1'],
    [5, '4:1', '5:1', '6:1'],
    [10, '5:1', '6:1', '7:1'],
    [25, '6:1', '7:1', '8:1'],
    [80, '7:1', '8:1', '9:1'],
  ],
  fits: (digits = 0, _ = 1, _backwards = 0, _inTurn = 0, isSorted = 0) =>
    digits >= 2 && digits <= (isSorted ? 9 : 12),
} satisfies GameDetails;
