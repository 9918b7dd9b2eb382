import type { GameFacts } from '../facts';

export default {
  levels: 1386,
  skill: 'logic',
  colour: '#3aa86f',
  defaultPoints: { base: [14, 20, 28], growth: [2, 3, 4] },
  isLong: true,
} satisfies GameFacts;
