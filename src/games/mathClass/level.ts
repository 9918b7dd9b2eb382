import { createRandom } from '../../base/random';
import { answerOptions, nextProblem, textOf } from '../levels/arithmetic';
import type { LevelBuilder } from '../levels/request';

/** A sum with its result, which may be a wrong one. */
export interface Statement {
  question: string;
  isCorrect: boolean;
  /** The true result. */
  correctAnswer: string;
}

export const buildLevel: LevelBuilder<Statement> = request => {
  const random = createRandom(request.seed);
  const earlier = request.earlier as readonly Statement[];
  const asked = earlier.map(({ question }) => question);
  const problem = nextProblem(request, asked, random);
  const { result } = problem;
  // The more right ones there were, the likelier is a wrong one: whoever always gives the same answer fails soon.
  const rightOnes = earlier.filter(({ isCorrect }) => isCorrect).length;
  const isCorrect = random.next() >= (rightOnes + 1) / (earlier.length + 2);
  const wrongResults = answerOptions(problem, random).filter(option => option !== result);
  return {
    question: `${textOf(problem)} = ${isCorrect ? result : random.pick(wrongResults)}`,
    isCorrect,
    correctAnswer: String(result),
  };
};
