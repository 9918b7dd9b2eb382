import type { GameDetails } from '../details';

export default {
  trains: { intenseFocus: 2, visualProcessing: 3 },
  voice: { body: 'harp', step: 0 },
  sounds: ['appear', 'correct', 'wrong'],
  difficultyRanges: { easy: [0.2, 0.3], medium: [0.3, 0.6], hard: [0.6, 1] },
  defaultSeconds: [[0, 75]],
  /**
   * Rows, columns, objects without a partner, 1 if objects are rotated, and 1 if half of them are only shadows.
   */
  defaultSizes: '3:3:1-4:3:2-4:4:2',
  /** There are 47 different objects, and 32 with a shadow that can be recognised. */
  fits: (rows = 0, cols = 0, singles = 0, _areTurned = 0, castShadows = 0) => {
    const things = (rows * cols + singles) / 2;
    const leavesPairs = singles > 0 && singles < rows * cols && Number.isInteger(things);
    return rows <= 8 && cols <= 8 && leavesPairs && things <= (castShadows ? 32 : 47);
  },
} satisfies GameDetails;
