import { expect, it } from 'vitest';
import { firstBuildVersion } from '../../data/firstStart';
import { levelStatus } from '../../data/levelStatus';
import { newLevels, newScores } from './news';

it.each([
  { first: '1.8.12', levels: 'none', expected: ['levels'] },
  { first: '1.8.12', levels: 'old', expected: ['levels', 'scores'] },
  { first: '1.9.0', levels: 'old', expected: ['scores'] },
  { first: '2.1.5', levels: 'new', expected: [] },
  { first: '2.2.0', levels: 'old', expected: [] },
] as const)(
  'shows $expected to users who started with $first and have $levels points',
  ({ first, levels, expected }) => {
    const old = { level: 0, date: 1, day: '2026-01-01' } as const;
    firstBuildVersion.set(first);
    levelStatus.set({
      basicMath: levels === 'none' ? [] : [old, { ...old, results: { scoreV2: 0 } }],
      sudoku: levels === 'new' ? [{ ...old, results: { scoreV2: 80 } }] : [],
    });
    const steps = { levels: newLevels, scores: newScores };
    expect(Object.entries(steps).flatMap(([name, step]) => (step.isDue() ? name : []))).toEqual(expected);
  },
);
