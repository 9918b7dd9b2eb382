import type { GameDetails } from '../details';

export default {
  trains: { decisionMaking: 2, problemSolving: 3, visualProcessing: 2 },
  voice: { body: 'harp', step: 0 },
  sounds: ['tap', 'note', 'wrong', 'done', 'hint'],
  isUntimed: true,
  hasLifeLimit: true,
  repeatsLostBoard: true,
} satisfies GameDetails;
