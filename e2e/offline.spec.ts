import { appendFile, cp } from 'node:fs/promises';
import { expect, type Page, test } from '@playwright/test';
import { serve } from '../tools/serve.mjs';
import { open } from './open';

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
  await page.goto('/testPopups');
  await expect(page.getByTestId('page/testPopups')).toBeVisible();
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
  await expect(page.getByTestId('tabBarScreen')).toBeVisible();
});

test('a new version waits until the user takes it, then comes with one reload', async ({
  page,
}, testInfo) => {
  const folder = testInfo.outputPath('app');
  await cp('dist', folder, { recursive: true });
  const address = await serve(0, folder);
  await open(page, undefined, address);
  await isKept(page);

  await appendFile(`${folder}/sw.js`, '\n// a new version\n');
  await page.reload();
  const offer = page.getByRole('dialog');
  await expect(offer).toContainText('A new version is ready');
  let loads = 0;
  page.on('load', () => loads++);
  await Promise.all([page.waitForEvent('load'), offer.getByRole('button', { name: 'Update' }).click()]);
  await expect(page.getByTestId('tabBarScreen')).toBeVisible();
  // Long enough for the offer to come again, were the new version still waiting.
  await page.waitForTimeout(2000);
  await expect(offer).toBeHidden();
  expect(loads).toBe(1);
});
