import type { GameDetails } from '../details';

export default {
  trains: { decisionMaking: 1, problemSolving: 3, visualProcessing: 1 },
  voice: { body: 'harp', step: 2 },
  sounds: ['correct', 'wrong', 'selectLetter', 'done', 'appear', 'bonus'],
  difficultyControlParams: { growthRate: 0.001, wavelength: 991, amplitude: 0.03 },
  difficultyRanges: { easy: [0, 0.3], medium: [0.3, 0.6], hard: [0.6, 1] },
  hasTimeLimit: false,
  defaultSeconds: [
    [0, 90],
    [10, 120],
    [30, 150],
    [60, 180],
    [100, 210],
    [300, 240],
  ],
  repeatsLostBoard: true,
} satisfies GameDetails;
