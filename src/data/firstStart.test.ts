import 'fake-indexeddb/auto';
import { openDB } from 'idb';
import { expect, test } from 'vitest';
import { firstBuildVersion, recordFirstStart, userId } from './firstStart';
import { openStore } from './store';

test('keeps the values of the first start if the store opens late', async () => {
  const database = await openDB('vexaro', 1, { upgrade: db => void db.createObjectStore('entries') });
  await database.put('entries', '2.1.0', 'userInfoBox/firstBuildVersion');
  database.close();

  recordFirstStart();
  expect(firstBuildVersion.value).toBe(__APP_VERSION__);
  const newUser = userId.value;

  await openStore();
  expect(firstBuildVersion.value).toBe('2.1.0');
  expect(userId.value).toBe(newUser);
});
