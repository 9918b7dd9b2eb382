import type { GameDetails } from '../details';

export default {
  trains: { enhancedFocus: 1, mentalFlexibility: 3, visualProcessing: 2 },
  voice: { body: 'kalimba', step: 0 },
  sounds: ['correct', 'wrong', 'kindle', 'tap', 'drawing'],
  difficultyWeights: { complexity: 1 },
  isUntimed: true,
  ui: { theme: 'v1', levelOrder: 'v1' },
} satisfies GameDetails;
