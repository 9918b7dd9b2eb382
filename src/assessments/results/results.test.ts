import { expect, it } from 'vitest';
import { closingTestName, iqTestEventName } from './events';
import { rankAmongFamous } from './famousVimzos';
import { selectTestInterpretation } from './interpretation';
import { iqLevelForScore } from './levels';

it.each([
  [54, 'Normal'],
  [55, 'VeryLow'],
  [84, 'VeryLow'],
  [85, 'Low'],
  [109, 'Low'],
  [110, 'Normal'],
  [144, 'Normal'],
  [145, 'High'],
  [174, 'High'],
  [175, 'VeryHigh'],
  [200, 'VeryHigh'],
  [201, 'Normal'],
])('puts a score of %i on its level', (score, level) => {
  expect(iqLevelForScore(score)).toBe(level);
});

it.each([
  [200, 0],
  [190, 1],
  [140, 3],
  [100, 4],
  [91, 5],
])('stands a user with %i below who has as much', (score, place) => {
  expect(rankAmongFamous(score).findIndex(({ id }) => id === 'you')).toBe(place);
});

it('names a test with its part on the path, and with a capital on the way out', () => {
  const part = { iqTestTypeEnum: 'visual', sourcePage: 'bundle', currentBundleIndex: 3 } as const;
  expect([iqTestEventName(part), closingTestName(part)]).toEqual(['visualIQ_3', 'VisualIQ_3']);
  for (const whole of [
    { ...part, currentBundleIndex: undefined },
    { ...part, sourcePage: 'test' },
  ]) {
    expect([iqTestEventName(whole), closingTestName(whole)]).toEqual(['visualIQ', 'visualIQ']);
  }
});

it.each([
  ['a band that is just reached', ['0', '40', '70'], { score: 3.5 }, '70'],
  ['one that is just missed', ['0', '40', '70'], { score: 3.46 }, '40'],
  ['the lowest band for less than any', ['10', '40', '70'], { score: 0.3 }, '10'],
  ['the lowest band without a result', ['20', '45'], undefined, '20'],
  ['the first of two equal categories', ['a', 'b', 'c'], { categoryScoreMap: { a: 3, b: 5, c: 5 } }, 'b'],
])('reads %s', (_, keys, results, wanted) => {
  const interpretation = Object.fromEntries(keys.map(key => [key, { summary: key, detail: '' }]));
  const bank = { answerType: 'scale', questions: [], categories: [] } as const;
  expect(selectTestInterpretation({ bank, interpretation }, results)?.summary).toBe(wanted);
});

it('counts the right answers of a test with choices as they are', () => {
  const interpretation = Object.fromEntries(['0', '5', '10'].map(key => [key, { summary: key, detail: '' }]));
  const bank = { answerType: 'multipleChoice', questions: [] } as const;
  expect(selectTestInterpretation({ bank, interpretation }, { score: 7 })?.summary).toBe('5');
});
