import { expect, it } from 'vitest';
import { countInRound } from './countInRound';
import type { LevelRequest } from './request';

it.each([
  [{}, 2, [4, 4, 4, 4, 4]],
  [{ buildsUp: true }, undefined, [3, 4, 4, 4, 5]],
  [{ buildsUp: true }, 2, [3, 4, 4, 5, 6]],
])('asks for more from round to round if the level builds up: %o', (tuning, extra, counts) => {
  const requests = counts.map((_, round) => ({ round, tuning }) as unknown as LevelRequest);
  expect(requests.map(request => countInRound(request, 4, extra))).toEqual(counts);
});
