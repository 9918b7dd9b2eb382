import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { levelStatus } from '../../data/levelStatus';
import { storageState } from '../../data/store';
import type { GameDefinition } from './definition';
import type { GameController } from './GameController';
import { savedLevel, saveWhilePlayed } from './runningLevel';
import { endGameClock, playTestLevel, startGameClock } from './testSession';

storageState.value = 'refused';
beforeEach(startGameClock);
afterEach(endGameClock);

const sudoku: GameDefinition = {
  game: 'sudoku',
  createRound: session => session.keep(0),
  Board: () => null,
};
const rules = { timeLimit: 60 };

async function playMove(): Promise<GameController> {
  const { session } = await playTestLevel(sudoku, {}, { rules });
  saveWhilePlayed(session);
  await vi.advanceTimersByTimeAsync(10_000);
  (session.openRound.peek()!.round as { value: number }).value++;
  return session;
}

it('goes on with the time that was left when the page was last seen, not with that of the last move', async () => {
  const session = await playMove();
  await vi.advanceTimersByTimeAsync(20_000);
  session.hold('hidden');
  const saved = structuredClone(savedLevel()!.snapshot);
  const { session: restored } = await playTestLevel(sudoku, undefined, { rules, saved });
  expect(restored.secondsLeft.value).toBe(30);
});

it('is offered however long ago it was played, until it ends, or until its level is won in another way', async () => {
  const session = await playMove();
  vi.setSystemTime('2035-01-01');
  expect(savedLevel()).toBeDefined();
  session.complete();
  expect(savedLevel()).toBeUndefined();

  await playMove();
  expect(savedLevel()).toBeDefined();
  levelStatus.set({ sudoku: [{ level: 0, date: 0, day: '2026-03-01' }] });
  expect(savedLevel()).toBeUndefined();
});
