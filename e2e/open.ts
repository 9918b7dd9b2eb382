import type { Page } from '@playwright/test';
import type { RouteName } from '../src/platform/routes';

export interface Opening {
  route: RouteName;
  /** The page's arguments, as the navigator keeps them. */
  args?: Record<string, unknown>;
  /** What the app remembers from earlier: values by box and key, such as `userInfoBox/locale`. */
  stored?: Record<string, unknown>;
}

/** Opens a page of the app as if the user had been there before. */
export async function open(page: Page, { route, args = {}, stored = {} }: Opening): Promise<void> {
  // A plain file of the same origin: the store can be filled before the app reads it.
  await page.goto('/lumora/config.json');
  await page.evaluate(
    async ({ entries, route, args }) => {
      const database = await new Promise<IDBDatabase>((resolve, reject) => {
        const request = indexedDB.open('vexaro', 1);
        request.onupgradeneeded = () => request.result.createObjectStore('entries');
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
      await new Promise((resolve, reject) => {
        const transaction = database.transaction('entries', 'readwrite');
        for (const [id, value] of entries) transaction.objectStore('entries').put(value, id);
        transaction.oncomplete = resolve;
        transaction.onerror = reject;
      });
      database.close();
      const home = { name: '/tabbar', args: {} };
      // Each page has an entry of its own, as when the user came by tapping: "back" needs it.
      history.replaceState({ stack: [route === '/tabbar' ? { name: route, args } : home] }, '', '/tabbar');
      if (route !== '/tabbar') history.pushState({ stack: [home, { name: route, args }] }, '', route);
    },
    { entries: Object.entries(stored), route, args },
  );
  await page.reload();
}
