import { open } from './open';
import { sights } from './sights';
import { expect, test } from './test';

for (const sight of sights) {
  test(`${sight.name} opens without a fault and fits the screen @tablet`, async ({ page }) => {
    const faults: Error[] = [];
    page.on('pageerror', fault => faults.push(fault));
    page.on('console', message => {
      if (message.text().includes('Content Security Policy')) faults.push(new Error(message.text()));
    });
    await open(page, sight);
    await sight.act?.(page);
    await page.waitForLoadState('networkidle');
    await expect(page.getByTestId(`page${sight.route}`)).toBeVisible();
    expect(faults).toEqual([]);
    const { scrollWidth, clientWidth } = await page.evaluate(() => document.documentElement);
    expect(scrollWidth).toBe(clientWidth);
  });
}

test('an address without a page leads home', async ({ page }) => {
  await open(page);
  await page.goto('/no-such-page');
  await expect(page.getByTestId('tabBarScreen')).toBeVisible();
});

test('other sites can neither show the app in a frame nor name its window', async ({
  page,
  context,
  baseURL,
}) => {
  const { 'content-security-policy': policy } = (await page.request.get('/')).headers();
  expect(policy).toContain("frame-ancestors 'none'");
  // A page of its own kind, as every other site is.
  await page.goto('data:text/html,another site');
  const opening = context.waitForEvent('page');
  await page.evaluate(address => void window.open(address, 'named'), baseURL!);
  const opened = await opening;
  await opened.getByTestId('onboardingSkipButton').waitFor();
  expect(await opened.evaluate(() => [window.name, window.opener])).toEqual(['', null]);
});
