import type { GameDetails } from '../details';

export default {
  trains: { decisionMaking: 2, problemSolving: 3, visualProcessing: 1 },
  voice: { body: 'kalimba', step: 1 },
  sounds: ['done', 'moveUp', 'moveDown', 'appear', 'clink'],
  difficultyControlParams: { growthRate: -3.3, wavelength: 961, amplitude: 0.28 },
  difficultyWeights: { groupability: 0.6, similarity: 0.4 },
  /** The boards grow by their sizes. Of one size, easier ones sort themselves, and harder ones need luck. */
  difficultyRanges: { easy: [0.6, 0.7], medium: [0.6, 0.7], hard: [0.6, 0.7] },
  hasTimeLimit: false,
  seconds: [
    [0, 60],
    [130, 90],
  ],
  /**
   * Tubes and how many of them are empty. With two empty ones boards are long, with a single one they are short, but a
   * careless pour is soon the last; the two take turns. With three, nobody can fail.
   */
  sizes: [
    [0, '5:2', '5:1', '5:1'],
    [4, '5:2', '5:1', '6:1'],
    [8, '5:1', '6:2', '7:2'],
    [14, '6:2', '6:1', '7:1'],
    [25, '6:1', '7:2', '8:2'],
    [45, '7:2', '7:1', '8:1'],
    [70, '7:1', '8:2', '9:2'],
    [110, '8:2', '8:1', '9:1'],
    [160, '8:1', '9:2', '10:2'],
    [250, '9:2', '9:1', '10:1'],
    [400, '9:1', '10:2', '10:2'],
    [700, '10:2', '10:1', '10:1'],
    [1100, '10:2', '10:2', '10:1'],
  ],
  ui: { instructionLevelThreshold: 5 },
} satisfies GameDetails;
