import type { FirefliesLevel } from './level';

/** What a tap leads to: the next light, the end of the round, or the round once more. */
export type Outcome = 'next' | 'solved' | 'wrong';

/** `tapped` are the lights found so far, in their order. */
export function judgeTap(level: FirefliesLevel, tapped: readonly number[], cell: number): Outcome {
  if (cell !== level.filledTiles[tapped.length]) return 'wrong';
  return tapped.length + 1 === level.filledTiles.length ? 'solved' : 'next';
}

export const lightsLeft = (level: FirefliesLevel, tapped: readonly number[]): number[] =>
  level.filledTiles.slice(tapped.length);
