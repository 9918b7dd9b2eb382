import { addDays, dayOf } from '../src/base/clock';
import { at, start } from './date';
import { install, workerOf } from './installed';
import { open } from './open';
import { expect, test } from './test';

const today = dayOf(start);
const playedUntil = (last: string, count: number) => ({
  'streakBox/streakDates': Array.from({ length: count }, (_, i) => addDays(last, i + 1 - count)),
  'vimzoInfoBox/isVimzoIntroduceSeenKey': true,
});
const reminderWanted = { 'userInfoBox/notificationPopUpAllowed': true };

test('after the third day a reminder is offered once, and from then on only by the settings', async ({
  page,
}) => {
  await install(page);
  await open(page, { route: '/tabbar', stored: playedUntil(today, 2) });
  const offer = page.getByTestId('notificationPopup');
  await page.waitForTimeout(1500);
  await expect(offer).toBeHidden();
  await open(page, { route: '/tabbar', stored: playedUntil(today, 3) });
  await offer.getByRole('button', { name: 'Not now' }).click();
  await page.reload();
  await expect(page.getByTestId('tabBarScreen')).toBeVisible();
  await page.waitForTimeout(1500);
  await expect(offer).toBeHidden();
  await page.getByTestId('settingsButton').click();
  const row = page.getByTestId('settingsReminder');
  await expect(row).toContainText('Off');
  await row.click();
  await expect(row).toContainText('On');
});

test('the settings say when notifications were forbidden outside, and have no row where none can come', async ({
  page,
}) => {
  await open(page, { route: '/settings', stored: reminderWanted });
  await expect(page.getByTestId('settingsSound')).toBeVisible();
  await expect(page.getByTestId('settingsReminder')).toBeHidden();
  await install(page, 'denied');
  await page.reload();
  await expect(page.getByTestId('settingsReminder')).toContainText('Blocked');
  await page.getByTestId('settingsReminder').click();
  await expect(page.getByTestId('snackBar')).toContainText('settings');
});

test.describe('while the app is closed', () => {
  test.use({ serviceWorkers: 'allow' });

  test('one line comes in the evening of a day without games, in the user’s language, and leads home', async ({
    page,
  }) => {
    await install(page, 'granted');
    const stored = { ...playedUntil(addDays(today, -1), 4), ...reminderWanted };
    await open(page, { route: '/languages', stored });
    const worker = await workerOf(page);
    await page.getByTestId('de-DE').click();
    const left = () => caches.match('/next').then(note => note?.text());
    await expect.poll(() => page.evaluate(left)).toContain('Spiel');
    await worker.wakeAt(at(12));
    await worker.wakeAt(at(19));
    await worker.wakeAt(at(21));
    const lines = await worker.shown();
    expect(lines.map(({ options }) => options.body)).toEqual([expect.stringContaining('Tage in Folge: 4')]);
    await worker.tapLast();
    await expect(page).toHaveURL('/tabbar');
  });
});
