import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { openTestSession } from '../session/testSession';
import { NumberMiningRound } from './round';

const level = { orders: [3, 1, 4, 2], width: 2, height: 2 };

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('takes gems in their order only, and every fast tap while others still fall', async () => {
  const { session, round } = await openTestSession(
    'numberMining',
    level,
    (controller, wall) => new NumberMiningRound(controller, wall),
  );
  round().tap(1);
  expect(round().mined.peek()).toEqual([]);
  await vi.advanceTimersByTimeAsync(300);
  for (const cell of [1, 1, 0, 3, 0]) round().tap(cell);
  expect(round().mined.peek()).toEqual([1, 3, 0]);
  expect([session.correctCount, session.wrongCount, session.score.peek()]).toEqual([3, 1, 26]);
  round().tap(2);
  expect(session.score.peek()).toBe(36);
  await vi.advanceTimersByTimeAsync(1000);
  expect(session.roundIndex.peek()).toBe(1);
});
