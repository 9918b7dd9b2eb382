import { createRandom } from '../../base/random';
import { answerOptions, nextProblem, textOf } from '../levels/arithmetic';
import type { LevelBuilder } from '../levels/request';

export interface Question {
  question: string;
  correctAnswer: string;
  answers: readonly string[];
}

export const buildLevel: LevelBuilder<Question> = request => {
  const random = createRandom(request.seed);
  const asked = (request.earlier as readonly Question[]).map(({ question }) => question);
  const problem = nextProblem(request, asked, random);
  return {
    question: `${textOf(problem)} = ?`,
    correctAnswer: String(problem.result),
    answers: answerOptions(problem, random).map(String),
  };
};
