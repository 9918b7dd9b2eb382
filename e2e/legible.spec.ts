import { smallButtons } from './fingers';
import { open } from './open';
import { sights } from './sights';
import { expect, test } from './test';
import { unreadableTexts } from './unreadable';
import { begun, onboardingRoutes, walkThrough } from './walk';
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

test('Vimzo looks out of a full tree of owls without standing behind the text', async ({ page }) => {
  await open(page, {
    route: '/hiddenOwls',
    stored: {
      'userInfoBox/levelStatus': {
        hiddenOwls: Array.from({ length: 39 }, (_, level) => ({ level, date: 1 })),
      },
      'userInfoBox/selectedDifficulties': { hiddenOwls: 'hard' },
    },
  });
  const vimzo = (await page.locator('[class*=onlooker] > g').boundingBox())!;
  const text = (await page.getByTestId('gamePrompt').locator('p').boundingBox())!;
  expect(vimzo.y).toBeGreaterThan(text.y + text.height);
});

const sizes = { upright: { width: 320, height: 568 }, sideways: { width: 640, height: 360 } };

for (const [way, viewport] of Object.entries(sizes)) {
  test.describe(`on a small phone held ${way}`, () => {
    test.use({ viewport });

    test('tabs, filters and settings are large enough for a finger and for the eye', async ({ page }) => {
      await open(page);
      const isLargeEnough = async () => {
        await expect.poll(() => smallButtons(page), { intervals: [1000] }).toEqual([]);
        await expect.poll(() => unreadableTexts(page), { intervals: [1000] }).toEqual([]);
      };
      for (const tab of ['today', 'games', 'tests', 'progress']) {
        await page.getByTestId(tab).click();
        await isLargeEnough();
      }
      await page.getByTestId('settingsButton').last().click();
      await page.getByTestId('backButton').waitFor();
      await isLargeEnough();
    });

    for (const type of ['survey2', 'survey3', 'vimzoSurvey3'] as const) {
      test(`so is all that "${type}" asks`, async ({ page }) => {
        await open(page, { route: onboardingRoutes[type]!, stored: begun(type) });
        await walkThrough(page, async () => {
          await expect.poll(() => smallButtons(page)).toEqual([]);
          await expect.poll(() => unreadableTexts(page)).toEqual([]);
        });
      });
    }
  });
}
