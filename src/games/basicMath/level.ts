import { createRandom, type Random } from '../../base/random';
import type { LevelBuilder } from '../levels/request';

export interface Question {
  question: string;
  correctAnswer: string;
  answers: readonly string[];
}

type Operator = '+' | '-' | 'x' | '/';

interface Problem {
  a: number;
  b: number;
  operator: Operator;
  result: number;
  score: number;
}

const primesBelowTwenty = [2, 3, 5, 7, 11, 13, 17, 19];
const chunkSize = 100;

/** One question, as hard as the level's fraction says among all that its range of numbers gives. */
export const buildLevel: LevelBuilder<Question> = ({ level, fraction, seed }) => {
  const random = createRandom(seed);
  const problems = gradedProblems(level, fraction, random);
  const chunks = Math.ceil(problems.length / chunkSize);
  const chunk = Math.floor(Math.min(chunks - 1, chunks * fraction));
  const problem = random.pick(problems.slice(chunk * chunkSize, (chunk + 1) * chunkSize));
  return {
    question: `${problem.a} ${problem.operator} ${problem.b} = ?`,
    correctAnswer: String(problem.result),
    answers: answerOptions(problem, random).map(String),
  };
};

/** The problems of a level over all four operators, easiest first, as many of each operator as there are divisions. */
export function gradedProblems(level: number, fraction: number, random: Random): Problem[] {
  const range = Math.floor(Math.max(1, level - 1 + fraction) * 30);
  const drawn = random.shuffle(Array.from({ length: range }, (_, n) => n)).slice(0, 100);
  const numbers = [...new Set([...drawn, ...primesBelowTwenty])].filter(n => n !== 0);

  const groups: Record<Operator, Problem[]> = { '+': [], '-': [], x: [], '/': [] };
  for (const a of numbers) {
    for (const b of numbers) {
      if (a === b) continue;
      add('+', a, b, a + b);
      add('-', a, b, a - b);
      add('x', a, b, a * b);
      if (a % b === 0) add('/', a, b, a / b);
    }
  }
  function add(operator: Operator, a: number, b: number, result: number): void {
    groups[operator].push({ a, b, operator, result, score: difficultyScore(operator, a, b) });
  }

  const byScore = (one: Problem, other: Problem) => one.score - other.score;
  const hardest = Math.max(...groups['+'].map(problem => problem.score));
  const suitable = Object.values(groups).map(group => group.filter(problem => problem.score <= hardest));
  const share = groups['/'].filter(problem => problem.score <= hardest).length;
  return suitable
    .flatMap(group => {
      const isMultiplication = group[0]?.operator === 'x';
      return (isMultiplication ? group.sort(byScore) : random.shuffle(group)).slice(0, share);
    })
    .sort(byScore);
}

/** Counts the tens to keep in mind, and the carrying and borrowing. */
export function difficultyScore(operator: Operator, a: number, b: number): number {
  const tens = Math.floor(a / 10) + Math.floor(b / 10);
  const [unitA, unitB] = [a % 10, b % 10];
  switch (operator) {
    case '+':
      return tens + (unitA + unitB > 9 ? tens : 0);
    case '-':
      return tens + (unitA < unitB ? tens : 0) + (a < b ? 0.5 : 0);
    case 'x':
      return 3 * tens + (unitA ? 1 : 0) + (unitB ? 1 : 0);
    case '/':
      return tens + (unitA ? Math.floor(a / 10) : 0) + (unitB ? Math.floor(b / 10) : 0);
  }
}

/** The result among three others: its neighbours for a division, else numbers with the same last digit. */
function answerOptions({ operator, result }: Problem, random: Random): number[] {
  const place = random.int(4);
  const step = operator === '/' ? 1 : 10;
  return random.shuffle([0, 1, 2, 3].map(i => result + step * (i - place)));
}
