import { open } from '../open';
import { expect, test } from './test';

test('what happened in the last moment before a reload arrives', async ({ page, gateway }) => {
  const names = () => gateway.received.events.map(({ event_name }) => event_name);
  await open(page);
  await expect.poll(names).toContain('app_start');
  await page.getByTestId('settingsButton').click();
  await page.reload();
  await expect.poll(names).toContain('click_settings');
});

test('a gateway that never answers holds nobody up', async ({ page, gateway }) => {
  gateway.mood = 'silent';
  // The app gives up on an answer after ten seconds: nothing of this may wait for that.
  const soon = { timeout: 8000 };
  await page.goto('/');
  await expect(page.getByTestId('onboardingWelcome1Title')).toBeVisible(soon);
  await open(page, { route: '/basicMath' });
  await expect(page.getByTestId('basicMathQuestionArea')).toBeVisible(soon);
});

test.describe('in German', () => {
  test.use({ locale: 'de-DE' });

  test('the first question already tells the language', async ({ page }) => {
    const question = page.waitForRequest('**/platform/android?*');
    await page.goto('/');
    expect(new URL((await question).url()).searchParams.get('language')).toBe('de-DE');
  });
});
