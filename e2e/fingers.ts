import type { Page } from '@playwright/test';

/**
 * Buttons that are smaller than a finger needs them: 44 px, on a phone held sideways 36 px. One in a sentence is as high
 * as its line.
 */
export function smallButtons(page: Page): Promise<string[]> {
  return page.evaluate(() => {
    const needed = innerWidth > innerHeight && innerHeight < 550 ? 36 : 44;
    return [...document.querySelectorAll('button:not(p button), input, [role=slider]')].flatMap(button => {
      const { x, y, width, height } = button.getBoundingClientRect();
      const top = document.elementFromPoint(x + width / 2, y + height / 2);
      // Sizes that follow the window may lack a hair.
      if (!button.contains(top) || Math.min(width, height) > needed - 0.5) return [];
      const name = button.getAttribute('aria-label') ?? button.textContent;
      return `“${name}”: ${Math.round(width)} × ${Math.round(height)} px`;
    });
  });
}
