import { expect, it } from 'vitest';
import { firstBuildVersion } from '../../data/firstStart';
import { levelStatus } from '../../data/levelStatus';
import { newLevels, newScores } from './news';

it.each([
  { first: '1.8.12', levels: 'none', told: ['levels'] },
  { first: '1.8.12', levels: 'old', told: ['levels', 'scores'] },
  { first: '1.9.0', levels: 'old', told: ['scores'] },
  { first: '2.1.5', levels: 'new', told: [] },
  { first: '2.2.0', levels: 'old', told: [] },
] as const)('who began with $first and has $levels points hears of $told', ({ first, levels, told }) => {
  const old = { level: 0, date: 1, day: '2026-01-01' } as const;
  firstBuildVersion.set(first);
  levelStatus.set({
    basicMath: levels === 'none' ? [] : [old, { ...old, results: { scoreV2: 0 } }],
    sudoku: levels === 'new' ? [{ ...old, results: { scoreV2: 80 } }] : [],
  });
  const due = { levels: newLevels, scores: newScores };
  expect(Object.entries(due).flatMap(([name, step]) => (step.isDue() ? name : []))).toEqual(told);
});
