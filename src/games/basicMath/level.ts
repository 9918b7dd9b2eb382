import { createRandom } from '../../base/random';
import { answerOptions, nextSum } from '../levels/arithmetic';
import type { LevelBuilder } from '../levels/request';

export interface Question {
  question: string;
  correctAnswer: string;
  answers: readonly string[];
  /** An easier calculation with the same result. */
  shortcut?: string | undefined;
}

export const buildLevel: LevelBuilder<Question> = request => {
  const random = createRandom(request.seed);
  const asked = (request.earlier as readonly Question[]).map(({ question }) => question);
  const sum = nextSum(request, asked, random);
  return {
    question: `${sum.text} = ?`,
    correctAnswer: String(sum.result),
    answers: answerOptions(sum, random).map(String),
    shortcut: sum.shortcut,
  };
};
