import { open } from './open';
import { expect, test } from './test';

test('a required update that can’t be had lets the user go on', async ({ page }) => {
  await page.route('**/lumora/config.json', route =>
    route.fulfill({ json: { forceUpdateVersion: '99.0.0' } }),
  );
  await open(page);
  const update = page.getByTestId('forceUpdatePopupPrimaryButton');
  // The first try loads the app anew. It is still the same one.
  await Promise.all([page.waitForEvent('load'), update.click()]);
  await update.click();
  await expect(page.getByTestId('snackBar')).toBeVisible();
  await expect(update).toBeHidden();
  await page.getByTestId('games').click();
  await expect(page.getByTestId('games')).toHaveAttribute('aria-current', 'page');
});
