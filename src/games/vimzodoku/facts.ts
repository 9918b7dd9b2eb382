import type { GameFacts } from '../facts';

export default {
  levels: 1000,
  skill: 'logic',
  colour: '#2a44ab',
  defaultPoints: { base: [70, 90, 110], growth: [8, 10, 12], improvement: 0 },
  canSkipTutorial: false,
} satisfies GameFacts;
