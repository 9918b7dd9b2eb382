import { open } from './open';
import { sights } from './sights';
import { expect, test } from './test';
import { unreadableTexts } from './unreadable';
import { winGame } from './winning';

// The smallest phone, where texts shrink most. Without motion, what is there can be measured.
test.use({ viewport: { width: 320, height: 568 }, contextOptions: { reducedMotion: 'reduce' } });

/** All other results have the texts of this one. */
const result = 'basicMathWon';
const results = Object.keys(winGame).map(game => `${game}Won`);

for (const sight of sights.filter(({ name }) => name === result || !results.includes(name))) {
  test(`every text of "${sight.name}" can be read`, async ({ page }) => {
    await open(page, sight);
    await sight.act?.(page);
    // Pages come in step by step.
    await page.waitForLoadState('networkidle');
    await expect.poll(() => unreadableTexts(page), { intervals: [1000] }).toEqual([]);
  });
}
