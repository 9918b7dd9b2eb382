import { expect, test } from './test';
import { keepsStep } from './walk';

test('the configuration greets somebody new from the first start on, and then leaves it at that', async ({
  page,
}) => {
  let onboardingType = 'short';
  await page.route('**/lumora/config.json', route => route.fulfill({ json: { onboardingType } }));
  await page.goto('/');
  await expect(page.getByTestId('page/welcome')).toBeVisible();
  await page.getByTestId('nextButton').click();
  await expect(page.getByTestId('onboardingWelcome2Title')).toBeVisible();
  await keepsStep(page, 'welcome2');
  onboardingType = 'colorBlock';
  await page.goto('/?flow=singleline');
  await expect(page.getByTestId('page/welcome')).toBeVisible();
  await expect(page.getByTestId('onboardingWelcome2Title')).toBeVisible();
});

test('nobody waits long for a configuration that doesn’t come', async ({ page }) => {
  await page.route('**/lumora/config.json', () => {});
  await page.goto('/', { waitUntil: 'commit' });
  await expect(page.getByTestId('onboardingWelcome1Title')).toBeVisible();
});

test('a link opens the game that it tells of, which plays until somebody goes on', async ({ page }) => {
  await page.goto('/?flow=connectballs');
  await expect(page.getByTestId('connectBallsDrawableArea')).toBeVisible();
  // No tap is needed to get past the first words.
  await expect(page.getByTestId('onboardingWelcome1Title')).toBeVisible();
  await page.getByTestId('nextButton').click();
  await expect(page.getByTestId('tutorialHand')).toHaveAttribute('data-shown', 'true');
  await expect(page.getByTestId('connectBallsDrawableArea')).toBeVisible();
});
