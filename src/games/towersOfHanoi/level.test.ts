import { expect, it } from 'vitest';
import type { Difficulty } from '../../base/games';
import { makeRequest } from '../levels/makeRequest';
import { buildLevel } from './level';

const rodsAt = (level: number, difficulty: Difficulty = 'easy') =>
  buildLevel(makeRequest('towersOfHanoi', { difficulty, level, round: 0, seed: 1, language: 'en-US' })).rods;

it.each([
  [0, [[1], [2], [3]]],
  [1, [[3], [2], [1]]],
  [2, [[3, 2, 1], [], []]],
  [11, [[1], [2], [4, 3]]],
])('stops the walking tower at level %i', (level, rods) => {
  expect(rodsAt(level)).toEqual(rods);
});

it.each([
  [3, 4],
  [13, 4],
  [14, 5],
  [452, 9],
  [453, 10],
  [1291, 13],
  [1385, 13],
])('has at level %i %i rings', (level, rings) => {
  expect(rodsAt(level).flat()).toHaveLength(rings);
});

it('has more rings where it is to be harder', () => {
  for (const level of [0, 25, 100, 500]) {
    const [easy, medium, hard] = (['easy', 'medium', 'hard'] as const).map(
      difficulty => rodsAt(level, difficulty).flat().length,
    );
    expect([easy! < medium!, medium! < hard!]).toEqual([true, true]);
  }
});
