import { open } from './open';
import { sights } from './sights';
import { expect, test } from './test';

for (const sight of sights.filter(({ name }) => name === 'vimzoUnlocked' || name === 'vimzoIntroduce')) {
  test(`${sight.name} closes by its buttons and by "back", and a reload leads home`, async ({ page }) => {
    const presentation = page.getByTestId(`page${sight.route}`);
    await open(page, sight);
    for (const leave of [
      () => page.getByTestId('closeButton').click(),
      () => page.getByTestId('continueButton').click(),
      () => page.goBack(),
      () => page.reload(),
    ]) {
      await expect(presentation.getByRole('heading')).toBeVisible();
      await leave();
      await expect(presentation).toHaveCount(0);
      await expect(page.getByTestId('today')).toBeVisible();
      await page.goForward();
    }
  });
}
