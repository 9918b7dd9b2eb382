import { beforeEach, expect, test } from 'vitest';
import { applyDocument } from '../../config/document';
import { gameScoringValue, levelPoints, levelScoreConfigValue } from './points';

beforeEach(() => {
  applyDocument({});
});

test('points grow with each level', () => {
  expect([0, 3].map(level => levelScoreConfigValue('towersOfHanoi', 'hard', level))).toEqual([28, 40]);
  expect([0, 4].map(level => levelPoints('drawOneLine', level))).toEqual([90, 146]);
  expect(gameScoringValue('matchThePair', 'medium')).toBe(-6);
  expect(gameScoringValue('smoothie', 'easy')).toBe(0);
});

test('or by ranges, where a level beyond the last one gets the base or the plain growth', () => {
  applyDocument({
    scoreParams: {
      hasScoreImprovements: true,
      gameScores: {
        sudoku: { basePositiveScores: { easy: 10 }, scoreIncrementThresholds: { easy: '0:5(2)-5:10(4)' } },
        zooQuest: {
          nonDiffBaseScore: 10,
          nonDiffLevelIncrementScore: 5,
          nonDiffScoreIncrementThresholds: '0:10(7)',
        },
      },
    },
  });
  expect([7, 12].map(level => levelScoreConfigValue('sudoku', 'easy', level))).toEqual([14, 10]);
  expect([4, 10].map(level => levelPoints('zooQuest', level))).toEqual([17, 15]);
  expect(levelPoints('nonogram', 3)).toBe(0);
});
