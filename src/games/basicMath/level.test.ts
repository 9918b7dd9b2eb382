import { describe, expect, it } from 'vitest';
import { createRandom } from '../../base/random';
import type { LevelRequest } from '../levels/request';
import { buildLevel, difficultyScore, gradedProblems } from './level';

const request = (values: Partial<LevelRequest>): LevelRequest => ({
  level: 0,
  round: 0,
  difficulty: 'easy',
  seed: 1,
  fraction: 0.1,
  sizes: [],
  tuning: {},
  language: 'en-US',
  ...values,
});

describe('questions', () => {
  it.each([
    ['+', 23, 19, 6],
    ['-', 23, 19, 6],
    ['-', 19, 23, 3.5],
    ['x', 23, 19, 11],
    ['/', 20, 10, 3],
  ] as const)('grades %s of %i and %i', (operator, a, b, score) => {
    expect(difficultyScore(operator, a, b)).toBe(score);
  });

  it('offers the right answer once among four, at every level and difficulty', () => {
    const evaluate = (text: string) => {
      const [a, operator, b] = text.split(' ');
      const [x, y] = [Number(a), Number(b)];
      return { '+': x + y, '-': x - y, x: x * y, '/': x / y }[operator as '+'];
    };
    for (const level of [0, 1, 7, 40, 1331]) {
      for (const fraction of [0, 0.5, 1]) {
        for (let seed = 0; seed < 5; seed++) {
          const { question, correctAnswer, answers } = buildLevel(request({ level, fraction, seed }));
          expect(new Set(answers).size).toBe(4);
          expect(answers).toContain(correctAnswer);
          expect(evaluate(question)).toBe(Number(correctAnswer));
        }
      }
    }
  });

  it('has problems of all four kinds, easiest first', () => {
    const problems = gradedProblems(5, 0.5, createRandom(3));
    expect(new Set(problems.map(problem => problem.operator)).size).toBe(4);
    expect(problems.map(problem => problem.score)).toEqual(
      problems.map(problem => problem.score).sort((a, b) => a - b),
    );
  });
});
