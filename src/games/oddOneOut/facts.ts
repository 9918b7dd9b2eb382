import type { GameFacts } from '../facts';

export default {
  levels: 1313,
  rounds: 5,
  skill: 'problemSolving',
  colour: '#b765c4',
  showsAccuracy: true,
  defaultPoints: { base: [8, 12, 16], growth: [1, 2, 3] },
} satisfies GameFacts;
