import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import served from '../../public/lumora/config.json';
import { navbarConfig, popupParams } from './app';
import { applyDocument } from './document';
import { type ConfigCache, startConfig } from './load';
import { roadmapVersion } from './roadmap';

const cacheOf = (document: unknown): ConfigCache => ({ read: () => document, write: vi.fn() });
const answer = (body: string, status = 200) =>
  vi.stubGlobal('fetch', async () => new Response(body, { status }));

beforeEach(() => {
  applyDocument({});
});
afterEach(() => {
  vi.unstubAllGlobals();
});

test('starts from the last document and moves on to the new one', async () => {
  answer('{"payload":{"popupParams":"{\\"version\\":\\"v1\\"}"}}');
  const cache = cacheOf({ popupParams: { version: 'vimzo' } });
  const started = startConfig(cache);
  expect(popupParams.value.version).toBe('vimzo');
  expect(await started).toBe(true);
  expect(popupParams.value.version).toBe('v1');
  expect(cache.write).toHaveBeenCalledWith({ popupParams: '{"version":"v1"}' });
});

test.each([
  ['an error page', () => answer('<html>', 200)],
  ['a failure', () => answer('{}', 500)],
  ['no document', () => answer('{"payload":null}')],
  ['no connection', () => vi.stubGlobal('fetch', () => Promise.reject(new TypeError('offline')))],
])('runs on what it has when the answer is %s', async (_, prepare) => {
  prepare();
  const cache = cacheOf({ popupParams: { version: 'vimzo' } });
  expect(await startConfig(cache)).toBe(false);
  expect(popupParams.value.version).toBe('vimzo');
  expect(cache.write).not.toHaveBeenCalled();
});

test('an unreadable last document is left aside', async () => {
  answer('', 500);
  await startConfig(cacheOf('{broken'));
  expect(navbarConfig.value.items).toHaveLength(5);
});

test('the document served with the app keeps the islands and all tabs', () => {
  applyDocument(served);
  expect(roadmapVersion.value).toBe('segments');
  expect(navbarConfig.value.items).toHaveLength(5);
});
