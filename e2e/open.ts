import type { Page } from '@playwright/test';
import { testTypes } from '../src/config/names';
import type { RouteName } from '../src/navigation/routes';
import { shiftDate, start } from './date';
import { writeStore } from './store';

export interface Opening {
  route: RouteName;
  /** The page's arguments, as the navigator keeps them. */
  args?: Record<string, unknown>;
  /** It belongs to a moment of the running app, and a reload closes it. */
  isMoment?: boolean;
  /** What the app remembers from earlier: values by box and key, such as `userInfoBox/locale`. */
  stored?: Record<string, unknown>;
  /** When it is opened, where it looks otherwise then. */
  time?: number;
}

/** Who has been here before isn't asked to get to know the app. */
const knownUser = {
  'userInfoBox/onboardingCompleted': true,
  'userInfoBox/isFirstExperience': false,
  'leaderboardBox/isLeaderboardLiveTooltipDisplayed': true,
  'userInfoBox/shownModalTests': testTypes,
  'roadmapInfoBox/existingUserIslandSelectionSeen': true,
};

/** Opens a page of the app, by itself the home, as if the user had been there before. */
export async function open(
  page: Page,
  { route, args = {}, isMoment, stored = {}, time }: Opening = { route: '/tabbar' },
  address = '',
): Promise<void> {
  if (time) await page.addInitScript(shiftDate, time - start);
  // A plain file of the same origin: the store can be filled before the app reads it.
  await page.goto(`${address}/lumora/config.json`);
  await writeStore(page, { ...knownUser, ...stored });
  if (Object.keys(args).length === 0 && !isMoment) {
    await page.goto(`${address}${route}`);
    return;
  }
  // An address can't carry arguments. The history can, as after a reload.
  await page.evaluate(
    ({ route, args }) => {
      const home = { name: '/tabbar', args: {} };
      // Each page has an entry of its own, as when the user came by tapping: "back" needs it.
      history.replaceState({ stack: [home] }, '', '/tabbar');
      history.pushState({ stack: [home, { name: route, args }] }, '', route);
    },
    { route, args },
  );
  await page.reload();
  if (!isMoment) return;
  await page.waitForURL('**/tabbar');
  await page.goForward();
}
