import { beforeEach, expect, test } from 'vitest';
import { applyDocument } from '../../config/document';
import { levelPoints, levelScoreConfigValue, mistakePoints } from './points';

beforeEach(() => {
  applyDocument({});
});

test('points grow with each level, up to one where the boards bring the rest', () => {
  expect([49, 50, 1300].map(level => levelScoreConfigValue('numberMining', 'easy', level))).toEqual([
    50, 51, 51,
  ]);
  expect([400, 1300].map(level => levelPoints('zooQuest', level))).toEqual([7300, 7300]);
  expect([0, 3].map(level => levelScoreConfigValue('towersOfHanoi', 'hard', level))).toEqual([28, 40]);
  expect([0, 4].map(level => levelPoints('drawOneLine', level))).toEqual([90, 146]);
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

test('a mistake takes back the same part of a right answer on every level, unless a number is configured', () => {
  expect([8, 1200].map(points => mistakePoints('oddOneOut', 'hard', points))).toEqual([-12, -1800]);
  expect(mistakePoints('arrows', 'easy', 4)).toBe(-6);
  expect(mistakePoints('sudoku', 'easy', 90)).toBe(0);
  applyDocument({
    scoreParams: {
      gameScores: {
        oddOneOut: { basePositiveScores: { hard: 8 }, baseNegativeScores: { hard: -3 } },
        arrows: { nonDiffBaseScore: 4, nonDiffNegativeBaseScore: -2 },
        mathClass: { basePositiveScores: { easy: 8 } },
      },
    },
  });
  expect(mistakePoints('oddOneOut', 'hard', 1200)).toBe(-3);
  expect(mistakePoints('arrows', 'easy', 4)).toBe(-2);
  expect(mistakePoints('mathClass', 'easy', 8)).toBe(0);
});
