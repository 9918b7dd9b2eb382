import { appendFile, cp, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { serve } from '../tools/serve.mjs';
import { open } from './open';
import { expect, type Page, test } from './test';

test.use({ serviceWorkers: 'allow' });

const isKept = (page: Page) => page.waitForFunction(() => navigator.serviceWorker.controller !== null);

test('without a network the app opens again after the first visit, with every page', async ({
  page,
  context,
}) => {
  await open(page);
  await isKept(page);
  await context.setOffline(true);
  await page.reload();
  await page.getByTestId('games').click();
  await expect(page.getByTestId('tab-games')).toBeVisible();
  // A page that wasn't opened before.
  await page.goto('/streakPage');
  await expect(page.getByTestId('page/streakPage').getByRole('heading').first()).toBeVisible();
});

test('without a network the languages that were used are there, and others say what they miss', async ({
  page,
  context,
}) => {
  await open(page, { route: '/languages' });
  await isKept(page);
  await page.getByTestId('de-DE').click();
  const isGermanKept = () => caches.match('/assets/translations/de-DE.json').then(Boolean);
  await expect.poll(() => page.evaluate(isGermanKept)).toBe(true);
  await context.setOffline(true);
  await page.reload();
  await expect(page.getByTestId('de-DE')).toHaveAttribute('aria-pressed', 'true');
  await expect(page.locator('html')).toHaveAttribute('lang', 'de-DE');
  await page.getByTestId('fr-FR').click();
  await expect(page.getByTestId('snackBar')).toBeVisible();
  await expect(page.getByTestId('de-DE')).toHaveAttribute('aria-pressed', 'true');
});

test('after the first visit a new user gets home without a network', async ({ page, context }) => {
  await page.goto('/');
  await isKept(page);
  await context.setOffline(true);
  await page.reload();
  await page.getByTestId('nextButton').click();
  await page.getByTestId('onboardingSkipButton').click();
  await expect(page.getByTestId('onboardingGoalsQuestion')).toBeVisible();
  await page.getByTestId('onboardingSkipButton').click();
  await expect(page).toHaveURL('/gameIntro');
});

test('a new version waits until the user takes it, then comes with one reload, and never into a game', async ({
  page,
  context,
}, testInfo) => {
  const folder = testInfo.outputPath('app');
  await cp('dist', folder, { recursive: true });
  const address = await serve(0, folder);
  await open(page, undefined, address);
  await isKept(page);
  const playing = await context.newPage();
  const stored = { 'userInfoBox/levelStatus': { basicMath: [{ level: 0, date: 1 }] } };
  await open(playing, { route: '/basicMath', stored }, address);
  await playing.getByTestId('gameBoard').waitFor();

  await appendFile(`${folder}/sw.js`, '\n// a new version\n');
  await page.reload();
  const offer = page.getByRole('dialog');
  await expect(offer).toContainText('A new version is ready');
  let loads = 0;
  for (const tab of [page, playing]) tab.on('load', () => loads++);
  await Promise.all([page.waitForEvent('load'), offer.getByRole('button', { name: 'Update' }).click()]);
  await expect(page.getByTestId('tabBarScreen')).toBeVisible();
  // Long enough for the offer to come again, were the new version still waiting.
  await page.waitForTimeout(2000);
  await expect(offer).toBeHidden();
  expect(loads).toBe(1);

  await expect(playing.getByTestId('gameBoard')).toBeVisible();
  const home = playing.waitForEvent('load');
  await playing.getByTestId('pauseButton').click();
  await playing.getByTestId('pauseGameButton-leave').click();
  await playing.getByTestId('leavePopupSecondaryButton').click();
  await home;
});

test.describe('a tab that nothing keeps on the device', () => {
  test.use({ serviceWorkers: 'block' });

  test('comes anew where a game’s files have gone with their version', async ({ page }, testInfo) => {
    const folder = testInfo.outputPath('app');
    await cp('dist', folder, { recursive: true });
    await open(page, { route: '/gameIntro', args: { game: 'smoothie' } }, await serve(0, folder));
    await page.getByTestId('startButton').waitFor();

    // The next version has all files under other names, and is whole before the page can notice.
    await cp(`${folder}/built`, `${folder}/next`, { recursive: true });
    const script = await page.locator('script[src]').getAttribute('src');
    for (const file of [...(await readdir(`${folder}/next`)).map(name => `next/${name}`), 'index.html']) {
      if (!/\.(html|js|css)$/.test(file)) continue;
      const text = await readFile(`${folder}/${file}`, 'utf8');
      await writeFile(`${folder}/${file}`, text.replaceAll('built/', 'next/'));
    }
    await rm(`${folder}/built`, { recursive: true });
    await page.getByTestId('startButton').click();
    await expect(page.locator('script[src]')).not.toHaveAttribute('src', script!);
    await expect(page.getByTestId('howToPlayBoard')).toBeVisible();
  });
});
