import { readdirSync, readFileSync } from 'node:fs';
import { start } from '../date';
import { open } from '../open';
import { readStore } from '../store';
import { expect, test } from './test';

test('what happened in the last moment before a reload arrives', async ({ page, gateway }) => {
  const names = () => gateway.received.events.map(({ event_name }) => event_name);
  await open(page);
  await expect.poll(names).toContain('app_start');
  await page.getByTestId('settingsButton').click();
  await page.reload();
  await expect.poll(names).toContain('click_settings');
});

test('a gateway that never answers holds up a new user for a second, and nobody else', async ({
  page,
  gateway,
}) => {
  gateway.mood = 'silent';
  // Time stands still, so whatever waits for an answer, or for its limit, waits for ever.
  await page.clock.install({ time: start });
  await page.clock.pauseAt(start + 1000);
  const question = page.waitForRequest('**/platform/android?*');
  await page.goto('/');
  await question;
  await expect(page.getByTestId('onboardingWelcome1Title')).toBeVisible();
  // What they see is drawn by the page itself until the app is there.
  const greeting = page.locator('#app[data-read]');
  await expect(greeting).toHaveCount(1);
  await page.clock.runFor(1000);
  await expect(greeting).toHaveCount(0);
  await open(page);
  await expect(page.getByTestId('bundle0')).toBeVisible();
});

test('players have what is served with the app, wherever the gateway says nothing else', async ({ page }) => {
  await open(page);
  // By itself the app has none.
  await expect(page.getByTestId('leaderboard')).toBeVisible();
});

test('a sentence is mended by the gateway, and stays so at the next start without it', async ({
  page,
  gateway,
}) => {
  gateway.texts.settingsScreenTitle = 'All <b>settings</b>';
  await open(page, { route: '/settings' });
  const title = page.getByText('All <b>settings</b>');
  await expect(title).toBeVisible();
  await expect.poll(() => readStore(page, 'platformBox/gatewayDocument')).toHaveProperty('text_keys');
  gateway.mood = 'down';
  await page.reload();
  await expect(title).toBeVisible();
});

test('a build without a gateway has none of its code', () => {
  const filesThatAsk = (folder: string) =>
    readdirSync(`${folder}/built`).filter(
      file =>
        file.endsWith('.js') && readFileSync(`${folder}/built/${file}`, 'utf8').includes('/log/android'),
    );
  expect(filesThatAsk('dist-connected')).toHaveLength(1);
  expect(filesThatAsk('dist')).toEqual([]);
});

test.describe('in German', () => {
  test.use({ locale: 'de-DE' });

  test('the first question already tells the language', async ({ page }) => {
    const question = page.waitForRequest('**/platform/android?*');
    await page.goto('/');
    expect(new URL((await question).url()).searchParams.get('language')).toBe('de-DE');
  });
});
