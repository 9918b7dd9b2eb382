import { expect, type Page } from '@playwright/test';

/** Which question of a test is open. */
export const number = (page: Page) => page.getByTestId('testQuestionNumber');

/** Gives the same answer to question after question, up to a number or to the end. */
export async function answer(page: Page, option: number, from: number, to: number): Promise<void> {
  for (let question = from; question <= to; question++) {
    await expect(number(page)).toHaveText(new RegExp(`^${question}/`));
    const chosen = page.getByTestId(`testOption${option}`);
    // While a question comes in, it takes no taps.
    await expect(async () => {
      await chosen.click();
      await expect(chosen).toHaveAttribute('aria-pressed', 'true', { timeout: 500 });
    }).toPass();
    await page.getByTestId('testScreenNextButton').click();
  }
}
