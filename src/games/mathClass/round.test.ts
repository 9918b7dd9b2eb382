import { afterEach, beforeEach, expect, it } from 'vitest';
import { endGameClock, playTestLevel, startGameClock } from '../session/testSession';
import definition from '.';
import type { Statement } from './level';
import type { MathClassRound } from './round';

beforeEach(startGameClock);
afterEach(endGameClock);

it.each([
  [true, true, [true]],
  [false, false, [true]],
  [false, true, [false]],
  [true, false, []],
])(
  'adapts the level to the answers, except if a correct calculation was doubted',
  async (isCorrect, verdict, adaptations) => {
    const statement: Statement = { question: '2 + 2 = 4', correctAnswer: '4', isCorrect };
    const { session, adapted } = await playTestLevel(definition, statement);
    (session.rounds.open.peek()!.round as MathClassRound).answer(verdict);
    expect([adapted, session.wrongCount]).toEqual([adaptations, verdict === isCorrect ? 0 : 1]);
  },
);
