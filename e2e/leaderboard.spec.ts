import { winLevel } from './basicMath';
import { shiftDate } from './date';
import { open } from './open';
import { readStore } from './store';
import { expect, type Page, test } from './test';

const day = 86_400_000;

const ownCard = (page: Page) => page.getByTestId('leaderboardCurrentUserCard');
const ownRow = (page: Page) => page.getByRole('listitem').filter({ hasText: ', you, ' });

async function ownRank(page: Page): Promise<number> {
  await expect(ownRow(page)).toBeInViewport({ ratio: 0.9 });
  return Number.parseInt((await ownRow(page).textContent())!, 10);
}

const players = (page: Page) => readStore(page, 'leaderboardBox/leaderboardUsers') as Promise<unknown[]>;

test('a newcomer begins last, two games lead past a few, and the next day others have played too', async ({
  page,
}) => {
  await open(page);
  // A short look by mistake takes nothing of the welcome away.
  await page.getByTestId('leaderboard').waitFor();
  await page.evaluate(() => {
    for (const tab of ['leaderboard', 'games'])
      document.querySelector<HTMLElement>(`[data-testid=${tab}]`)!.click();
  });
  await page.waitForTimeout(1000);
  await page.getByTestId('leaderboard').click();
  await page.getByTestId('editProfileSaveButton').click();
  await expect(page.getByTestId('leaderboardTutorialTooltip')).toContainText('200th of 200');
  expect(await ownRank(page)).toBe(200);
  await page.getByTestId('leaderboardTooltipButton').click();
  // Bright are the button, the own row and its tag.
  await expect(page.locator('[popover] mask rect:not([width="100%"])')).toHaveCount(3);

  for (let game = 0; game < 2; game++) {
    await open(page, { route: '/basicMath' });
    await winLevel(page, game === 0);
  }
  await open(page);
  await page.getByTestId('leaderboard').click();
  const rank = await ownRank(page);
  expect(rank).toBeLessThan(199);
  expect(rank).toBeGreaterThan(170);

  const before = new Set((await players(page)).map(player => JSON.stringify(player)));
  await page.addInitScript(shiftDate, day);
  await open(page);
  await page.getByTestId('leaderboard').click();
  await ownRank(page);
  const same = (await players(page)).filter(player => before.has(JSON.stringify(player)));
  expect(same.length).toBeLessThan(180);
});

test('the own place is found from both ends, also by keyboard, and told to who only listens', async ({
  page,
}) => {
  const levels = Array.from({ length: 80 }, (_, level) => ({ level, date: 1, results: { scoreV2: 113 } }));
  await open(page, {
    route: '/tabbar',
    stored: {
      'userInfoBox/leaderboardProfileSetUpShown': true,
      'userInfoBox/levelStatus': { basicMath: levels },
    },
  });
  await page.getByTestId('leaderboard').click();
  const rank = await ownRank(page);
  expect(Math.abs(rank - 100)).toBeLessThanOrEqual(10);
  await expect(ownCard(page)).toBeHidden();

  const list = page.getByTestId('leaderboardTotalList');
  // The first three, and all the others.
  await expect(list.getByRole('list')).toHaveCount(2);
  await list.focus();
  for (const end of ['Home', 'End']) {
    await page.keyboard.press(end);
    await expect(ownCard(page)).toHaveAccessibleName(/^\d+(st|nd|rd|th), you, 9,040 points/);
    await ownCard(page).focus();
    await page.keyboard.press('Enter');
    expect(await ownRank(page)).toBe(rank);
    await expect(list).toBeFocused();
  }

  // A phone that is turned meanwhile leads past it.
  const { width, height } = page.viewportSize()!;
  await page.getByTestId('games').click();
  await page.waitForTimeout(500);
  await page.setViewportSize({ width: height, height: width });
  await page.getByTestId('leaderboard').click();
  await expect(ownCard(page)).toBeVisible();
  await page.setViewportSize({ width, height });
  await list.focus();

  await page.keyboard.press('End');
  // Nothing lies above it.
  await page.getByTestId('leaderboardTotalUserCard200').click({ trial: true });

  // Who looks at another tab for a moment finds the list as they have left it.
  await page.getByTestId('games').click();
  await page.waitForTimeout(500);
  await expect(page.getByTestId('leaderboardTotalUserCard200')).toBeAttached();
  await page.getByTestId('leaderboard').click();

  await page.getByTestId('leaderboardTooltipButton').dblclick();
  await page.getByTestId('leaderboardTutorialTooltip').waitFor();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('leaderboardTutorialTooltip')).toBeHidden();

  await page.getByTestId('leaderboardCategoryTab').click();
  await page.getByTestId('leaderboardMentalMathCategoryTab').click();
  await expect(ownCard(page)).toHaveAccessibleName(/9,040 points/);
  // The row of skills may still be moving.
  await page.getByTestId('leaderboardLogicCategoryTab').dispatchEvent('click');
  await expect(ownCard(page)).toHaveAccessibleName(/^200th, you, 0 points/);
});

test('a leaderboard that is switched off explains itself and leaves the tab as it is', async ({ page }) => {
  const json = { navbarConfig: { isLeaderboardActive: false } };
  await page.route('**/lumora/config.json', route => route.fulfill({ json }));
  await open(page);
  await page.getByTestId('games').click();
  const tooltip = page.getByTestId('TabbarScreen_LeaderboardDisabledTooltipKey');
  await page.getByTestId('leaderboard').click();
  await expect(tooltip).toBeVisible();
  await page.getByTestId('leaderboard').click();
  await expect(tooltip).toBeHidden();
  await expect(page.getByTestId('games')).toHaveAttribute('aria-current', 'page');
});

test('a note at home invites to it until it is followed, and keeps nothing else waiting', async ({
  page,
}) => {
  await open(page, {
    route: '/settings',
    stored: {
      'leaderboardBox/isLeaderboardLiveTooltipDisplayed': false,
      'userInfoBox/leaderboardProfileSetUpShown': true,
    },
  });
  const note = page.getByTestId('TabbarScreen_LeaderboardEnabledTooltipKey');
  await page.getByTestId('backButton').waitFor();
  await expect(note).toBeHidden();
  await page.goBack();
  await expect(page.getByTestId('leaderboard')).toContainText('New');
  await note.getByRole('button').click();
  await expect(page.getByTestId('leaderboardTotalList')).toBeVisible();
  await expect.poll(() => readStore(page, 'leaderboardBox/isLeaderboardLiveTooltipDisplayed')).toBe(true);
  await page.reload();
  await page.waitForTimeout(2000);
  await expect(note).toBeHidden();
});
