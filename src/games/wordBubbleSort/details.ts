import type { GameDetails } from '../details';

export default {
  trains: { mentalFlexibility: 2, problemSolving: 3, visualProcessing: 1 },
  voice: { body: 'glass', step: 1 },
  sounds: ['appear', 'tap', 'correct', 'wrong', 'moveUp', 'plop', 'pop', 'complete', 'hint'],
  isUntimed: true,
} satisfies GameDetails;
