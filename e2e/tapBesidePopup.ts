import type { Page } from '@playwright/test';

/** Taps the page behind the open popup. Waits for its entrance first, since it ignores such taps until then. */
export async function tapBesidePopup(page: Page): Promise<void> {
  await page.locator('dialog').waitFor();
  await page.waitForTimeout(500);
  await page.mouse.click(5, 5);
}
