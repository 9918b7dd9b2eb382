import type { GameFacts } from '../facts';

export default {
  levels: 1000,
  skill: 'problemSolving',
  colour: '#6aa6fa',
  defaultPoints: { base: [70, 90, 110], growth: [8, 10, 12], improvement: 0 },
} satisfies GameFacts;
