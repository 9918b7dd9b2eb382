import type { GameDetails } from '../details';

export default {
  trains: { enhancedFocus: 3, visualProcessing: 2 },
  voice: { body: 'harp', step: 2 },
  sounds: ['correct', 'wrong', 'note', 'bonus'],
} satisfies GameDetails;
