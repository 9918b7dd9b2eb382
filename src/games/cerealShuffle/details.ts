import type { GameDetails } from '../details';

export default {
  trains: { workingMemory: 3, visualMemory: 1 },
  voice: { body: 'kalimba', step: 1 },
  sounds: ['correct', 'wrong', 'crunch'],
  difficultyControlParams: { growthRate: -6, amplitude: 0 },
  difficultyRanges: { easy: [0, 0.6], medium: [0.2, 0.8], hard: [0.4, 1] },
  difficultyWeights: { shuffle: 0.6, swap: 0.3 },
  seconds: [[0, 90]],
} satisfies GameDetails;
