import { expect, it } from 'vitest';
import { change, storageState } from '../../data/store';
import { addTestResultLog, latestTestResult, recordTestStatus, testAnswers, testRewards } from './store';

storageState.value = 'refused';

it('reads what is sound of damaged answers', () => {
  const raw = { adhd: { answers: { '0': 2, x: 1, '3': 'b' } }, burnout: 7, unknown: { answers: { '0': 1 } } };
  expect(testAnswers.readRaw(raw)).toEqual({ adhd: { answers: { 0: 2 } } });
});

it('keeps the points of a test that is taken again without any', async () => {
  await change(entries => {
    recordTestStatus(entries, 'burnout', { date: 1, results: { answers: {}, scoreReward: 30 } });
    recordTestStatus(entries, 'burnout', { date: 2, results: { answers: {}, score: 3 } });
    recordTestStatus(entries, 'eq', { date: 2, results: { answers: {}, scoreReward: 80 } });
  });
  expect(testRewards.value).toBe(110);
});

it('finds the latest result of an IQ test', async () => {
  const summary = { correctAnswerCount: 0, incorrectAnswerCount: 0, wrongAnswersList: [] };
  await change(entries => {
    addTestResultLog(entries, { ...summary, iqScore: 120, iqTestTypeEnum: 'visual' }, 5);
    addTestResultLog(entries, { ...summary, iqScore: 90, iqTestTypeEnum: 'visual' }, 3);
    addTestResultLog(entries, { ...summary, iqScore: 180, iqTestTypeEnum: 'basic' }, 9);
  });
  expect(latestTestResult('visualIq')?.score).toBe(120);
  expect(latestTestResult('advancedIq')).toBeUndefined();
});
