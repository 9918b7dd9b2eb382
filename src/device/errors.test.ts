// @vitest-environment happy-dom
import 'fake-indexeddb/auto';
import { expect, it, vi } from 'vitest';
import { Scope } from '../base/scope';
import { change, openStore, storageState, stored } from '../data/store';
import { logAnalyticsEvent } from '../gateway/events';
import { recordError } from '../monitoring/log';
import { followErrors } from './errors';

vi.mock('../gateway/events', () => ({ logAnalyticsEvent: vi.fn() }));

it('logs every crash, but only the first failed write until writing works again', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  followErrors(new Scope());
  await openStore();
  const entry = stored<unknown>('userInfoBox', 'anything', 0, value => value);
  const failToWrite = () => {
    entry.set(() => 'no database takes a function');
    return change(() => {});
  };
  await failToWrite();
  expect(storageState.value).toBe('delayed');
  recordError(new TypeError('no such stop'), 'home');
  await failToWrite();

  expect(vi.mocked(logAnalyticsEvent).mock.calls).toEqual([
    ['hive_error', { source: 'a change could not be written', error: expect.stringMatching(/^DataClone/) }],
    [
      'crash_recorded',
      { error: 'TypeError: no such stop', stack_trace: expect.any(String), additional_info: 'home' },
    ],
  ]);
});
