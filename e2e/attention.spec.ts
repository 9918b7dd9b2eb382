import { open } from './open';
import { expect, type Page, test } from './test';
import { begun } from './walk';

/** The opening on attention, at one of its steps. */
const begin = (page: Page, step: string) =>
  open(page, {
    route: '/adhdOnboarding',
    stored: { ...begun('adhd'), 'userInfoBox/begunOnboarding': { type: 'adhd', step, answers: {} } },
  });

test('the line between the two desks follows finger and keys', async ({ page }) => {
  await begin(page, 'control');
  const slider = page.getByTestId('compareSlider');
  const [before, after] = [page.getByText('Before', { exact: false }), page.getByText('After')];
  for (const caption of [before, after]) await expect(caption.first()).toHaveCSS('opacity', '1');
  const { x, y, width } = (await slider.boundingBox())!;
  await page.mouse.move(x + width / 2, y + 40);
  await page.mouse.down();
  await page.mouse.move(x + width * 2, y + 40, { steps: 4 });
  await page.mouse.up();
  await expect(slider).toHaveValue('100');
  await expect(after.first()).toHaveCSS('opacity', '0');
  await slider.press('Home');
  await expect(before.first()).toHaveCSS('opacity', '0');
});

test('who touches the small ideas may read them for as long as they like', async ({ page }) => {
  await begin(page, 'loading');
  // They move, and go by themselves after a while: there is no time to wait until they stand still.
  await page.getByTestId('ideas').first().dispatchEvent('pointerdown');
  await page.waitForTimeout(8000);
  await expect(page.getByTestId('nextButton')).toHaveText('Continue');
  await page.getByTestId('nextButton').click();
  await expect(page.getByTestId('adhdBeforeAfterTitle')).toBeVisible();
});

test.describe('on a phone held sideways', () => {
  test.use({ viewport: { width: 812, height: 375 } });

  test('the pictures of a puzzle leave room for the buttons', async ({ page }) => {
    await begin(page, 'firstVisual');
    await page.getByTestId('firstVisualOption3').click();
    for (const button of ['onboardingBackButton', 'nextButton']) {
      await expect(page.getByTestId(button)).toBeInViewport({ ratio: 1 });
    }
  });
});
