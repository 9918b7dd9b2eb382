import { addDays, dayOf } from '../../src/base/clock';
import { solveFrom } from '../basicMath';
import { beginAtStart, start } from '../date';
import { open } from '../open';
import { pathPlayedTo } from '../path';
import { readStore } from '../store';
import { type Browser, type BrowserContext, connect, expect, type Gateway, type Page, test } from './test';

const today = dayOf(start);
const daysBefore = (...counts: number[]) => counts.map(count => addDays(today, -count));
const wins = (...days: string[]) =>
  days.map((day, level) => ({ level, day, date: Date.parse(`${day}T09:00`) }));

const knowsFamily = { 'vimzoInfoBox/isVimzoIntroduceSeenKey': true };
/** Twelve stops, and a streak of four days. */
const onThePhone = {
  ...knowsFamily,
  ...pathPlayedTo(12, ['basicMath', 'smoothie', 'sudoku']),
  'userInfoBox/levelStatus': { basicMath: wins(...daysBefore(4, 3, 2, 1)) },
  'streakBox/streakDates': daysBefore(4, 3, 2, 1),
  // The ad for the next level has been shown.
  'adServiceBox/adShownCountMap': { basicMath: 4 },
};
/** Two levels of another game, on the days before. */
const onTheTablet = {
  ...knowsFamily,
  'userInfoBox/levelStatus': { arrows: wins(...daysBefore(6, 5)) },
  'streakBox/streakDates': daysBefore(6, 5),
};

async function anotherDevice(browser: Browser, gateway: Gateway): Promise<BrowserContext> {
  const context = await browser.newContext();
  await beginAtStart(context);
  await connect(context, gateway);
  return context;
}

/** Shares the link as a phone does, and reads it there. */
async function getLink(page: Page): Promise<string> {
  await page.getByTestId('settingsButton').click();
  await page.getByTestId('settingsCopy').click();
  await page.evaluate(() => {
    const share = async ({ url }: ShareData) => {
      document.title = url!;
    };
    Object.defineProperty(navigator, 'share', { value: share });
  });
  await page.getByTestId('copyLinkPopupPrimaryButton').click();
  await expect(page).toHaveTitle(/#copy=/);
  return page.title();
}

const wonLevels = async (page: Page) => {
  const status = (await readStore(page, 'userInfoBox/levelStatus')) as Record<string, unknown[]> | undefined;
  return Object.fromEntries(Object.entries(status ?? {}).map(([game, levels]) => [game, levels.length]));
};

test('a link brings what was won on one device to another, which keeps its own', async ({
  page,
  browser,
  gateway,
}) => {
  await open(page, { route: '/basicMath', args: { source: 'roadmap' }, stored: onThePhone });
  await solveFrom(page, 1);
  await page.getByTestId('todayModalLeaveGame').click();
  const link = await getLink(page);

  const tablet = await anotherDevice(browser, gateway);
  const other = await tablet.newPage();
  await open(other, { route: '/tabbar', stored: onTheTablet });
  await other.goto(link);
  await other.getByTestId('takeOverPopupPrimaryButton').click();
  await expect(other.getByTestId('takeOverProgress')).toHaveText(/7.*12.*6/);
  expect(other.url()).not.toContain('copy');
  await other.getByTestId('takeOverPopupPrimaryButton').click();
  expect(await wonLevels(other)).toEqual({ basicMath: 5, arrows: 2 });

  // Either of them ends it, and the link with it.
  await other.getByTestId('settingsButton').click();
  await other.getByTestId('settingsCopyShared').click();
  await other.getByTestId('copyLinkPopupSecondaryButton').click();
  await expect(other.getByTestId('settingsCopy')).toBeVisible();
  await other.goto(link);
  await other.getByTestId('takeOverPopupPrimaryButton').click();
  await expect(other.getByTestId('takeOverPopupTitle')).toHaveText('This link no longer works');
  await tablet.close();
});

test('who opens a link on a new device begins at home, with what they have won', async ({
  page,
  browser,
  gateway,
}) => {
  await open(page, { route: '/tabbar', stored: onThePhone });
  const secret = new URL(await getLink(page)).hash.replace('#copy=', '');
  const address = gateway.linkTo(secret);

  const phone = await anotherDevice(browser, gateway);
  const other = await phone.newPage();
  gateway.mood = 'down';
  await other.goto(`${address}&adj_campaign=spring_ig_a&adj_adgroup=b&adj_creative=c`, {
    waitUntil: 'commit',
  });
  // Before anything else is there.
  await other.waitForURL(url => !url.search.includes('ct='));
  await other.reload();
  await other.getByTestId('takeOverPopupPrimaryButton').click();
  await expect(other.getByTestId('takeOverPopupTitle')).toHaveText('You are offline');
  gateway.mood = 'well';
  await other.getByTestId('takeOverPopupPrimaryButton').click();
  await other.getByTestId('takeOverProgress').waitFor();
  await other.getByTestId('takeOverPopupPrimaryButton').click();
  await expect(other).toHaveURL('/tabbar');
  await other.getByTestId('bundle12').waitFor();
  await other.reload();
  await other.getByTestId('bundle12').waitFor();
  await expect(other.getByTestId('takeOverPopup')).toBeHidden();
  // Nothing is explained or offered once more.
  await other.waitForTimeout(1500);
  await other.getByTestId('bundle12').click();
  await other.getByTestId('bundleStartButton').click();
  await other.getByTestId('startButton').click();
  await expect(other).toHaveURL('/basicMath');

  await expect.poll(() => JSON.stringify(gateway.received.users)).toContain('instagram::spring_ig_a::b::c');
  await expect.poll(() => JSON.stringify(gateway.received.events)).toContain('web_user_signin');
  expect(JSON.stringify(gateway.received)).not.toMatch(new RegExp(`${secret}|${address.slice(5)}`));
  await phone.close();
});

test('a refused, a damaged and a used link leave everything as it was', async ({
  page,
  browser,
  gateway,
}) => {
  await open(page, { route: '/tabbar', stored: onThePhone });
  const link = await getLink(page);
  await page.close();

  const tablet = await anotherDevice(browser, gateway);
  const other = await tablet.newPage();
  await open(other, { route: '/tabbar', stored: onTheTablet });
  await other.goto(link);
  await other.getByTestId('takeOverPopupSecondaryButton').click();
  await other.reload();
  await other.getByTestId('settingsButton').waitFor();
  await expect(other.getByTestId('takeOverPopup')).toBeHidden();

  for (const copy of Object.values(gateway.copies)) copy.copy = copy.copy.replace(/.{8}$/, 'damaged=');
  for (const address of [link, '/?ct=used', '/#copy=cut']) {
    await other.goto(address);
    await other.getByTestId('takeOverPopupPrimaryButton').click();
    await expect(other.getByTestId('takeOverPopupTitle')).toHaveText('This link no longer works');
    await other.getByTestId('takeOverPopupPrimaryButton').click();
  }
  expect(await wonLevels(other)).toEqual({ arrows: 2 });
  expect(await readStore(other, 'platformBox/keptCopy')).toBeUndefined();
  await tablet.close();
});
