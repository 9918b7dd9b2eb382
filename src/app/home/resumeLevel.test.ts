// @vitest-environment happy-dom
import { signal } from '@preact/signals';
import { expect, it, vi } from 'vitest';
import { Scope } from '../../base/scope';
import { startNavigator } from '../../navigation/navigator';
import { openHomeSteps } from './queue';
import { resumeLevel } from './resumeLevel';

// The only unfinished level is open in another tab.
vi.mock('../../games/session/runningLevel', () => ({
  savedLevel: () => ({ game: 'sudoku' }),
  findRunningLevel: async () => undefined,
}));

it('leaves both steps of a visit to others if there is no level to resume', async () => {
  vi.useFakeTimers();
  startNavigator({ first: '/tabbar', accepts: () => true, closeTopLayer: () => false });
  const waiting = signal(['celebration', 'notice']);
  const other = {
    isDue: () => waiting.value.length > 0,
    open() {
      waiting.value = waiting.value.slice(1);
    },
  };
  openHomeSteps(new Scope(), [resumeLevel, other]);
  await vi.advanceTimersByTimeAsync(5000);
  expect(waiting.value).toEqual([]);
});
