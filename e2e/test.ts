import { type BrowserContext, test as base } from '@playwright/test';
import { beginAtStart, start } from './date';

export * from '@playwright/test';

const journey = (setDate: (context: BrowserContext) => Promise<unknown>) =>
  base.extend({
    async context({ context }, use) {
      await setDate(context);
      await use(context);
    },
  });

/** A journey, which begins at the same time on every day. */
export const test = journey(beginAtStart);

/** One that makes the time hurry, by `page.clock`. */
export const hurriedTest = journey(context => context.clock.install({ time: start }));
