import type { GameDetails } from '../details';

export default {
  trains: { decisionMaking: 3, accurateEstimations: 1 },
  voice: { body: 'marimba', step: 1 },
  sounds: [
    'correct',
    'wrong',
    'booster',
    'hint',
    'completeAppear',
    'completeDisappear',
    'tap',
    'appear',
    'sunrise',
  ],
  hasTimeLimit: false,
  /** The digits that are given. */
  sizes: [
    [0, '42', '36', '32'],
    [3, '41', '35', '31'],
    [12, '40', '33', '30'],
    [50, '38', '32', '29'],
    [150, '37', '31', '28'],
  ],
} satisfies GameDetails;
