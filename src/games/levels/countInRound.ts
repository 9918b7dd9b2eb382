import type { LevelRequest } from './request';

/**
 * How many things there are to remember in a round. Always the usual number, unless the level `buildsUp`:
 * then its first round has one fewer, and its last one has `extra` more.
 */
export function countInRound({ round, tuning }: LevelRequest, usual: number, extra = 1): number {
  if (!tuning.buildsUp) return usual;
  const climb = (round - 2) / 2;
  return Math.max(1, usual + Math.trunc(climb > 0 ? climb * extra : climb));
}
