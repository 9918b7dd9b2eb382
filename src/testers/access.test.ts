import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { clock } from '../base/clock';
import { testersCode } from '../data/testersCode';
import { forgetOldCode, opensRoom, secondsToWait, tryCode } from './access';

beforeEach(() => {
  vi.stubEnv('DEV', false);
  // Of "abc".
  vi.stubEnv('VITE_TESTERS_CODE', 'ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad');
});
afterEach(() => vi.unstubAllEnvs());

it('lets in who knows the code, and makes others wait longer each time', async () => {
  for (const seconds of [2, 4, 8]) {
    expect(await tryCode('abd')).toBe(false);
    expect(secondsToWait()).toBe(seconds);
    expect(await tryCode('abc')).toBe(false);
    clock.shift += seconds * 1000;
  }
  expect(testersCode.peek()).toBe('');
  expect(await tryCode('abc')).toBe(true);
  expect(testersCode.peek()).toBe('abc');

  await tryCode('abd');
  expect(secondsToWait()).toBe(2);
  clock.shift -= 86_400_000;
  expect(secondsToWait()).toBe(2);
});

it('stays closed where the build has no code, or another one', async () => {
  testersCode.set('abc');
  await forgetOldCode();
  expect(testersCode.peek()).toBe('abc');
  for (const code of [undefined, '', 'abc']) {
    vi.stubEnv('VITE_TESTERS_CODE', code);
    expect([await opensRoom('abc'), await opensRoom('')]).toEqual([false, false]);
  }
  await forgetOldCode();
  expect(testersCode.peek()).toBe('');
});
