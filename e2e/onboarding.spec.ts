import { open } from './open';
import { readStore } from './store';
import { expect, type Page, test } from './test';
import { unreadableTexts } from './unreadable';
import { begun, keepsStep, leaves, onboardingRoutes, shownStep, walkThrough } from './walk';
import { winGame } from './winning';

const goOn = (page: Page) => page.getByTestId('nextButton').click();
const shows = (page: Page, title: string) => expect(page.getByTestId(title)).toBeVisible();

/** Home is there. For a new user it soon opens the first game, and then the map. */
const isAtHome = async (page: Page) => {
  await expect(page.getByTestId('page/tabbar')).toBeAttached();
  await expect(page.locator('[data-step]')).toBeHidden();
};

const questions = ['Goals', 'Explore', 'GrowthArea', 'Gender', 'Age', 'DailyGoal', 'HearFrom'];

test('a new user says hello, answers seven questions and is at home for good @tablet', async ({ page }) => {
  await page.goto('/');
  for (const welcome of [1, 2, 3]) {
    await shows(page, `onboardingWelcome${welcome}Title`);
    await goOn(page);
  }

  await page.getByTestId('onboardingGoalOption3').click();
  await page.getByTestId('onboardingGoalOption0').click();
  // The second tap of two fast ones must not skip a question.
  await page.getByTestId('nextButton').dblclick();
  await shows(page, 'onboardingExploreQuestion');
  await page.goBack();
  await expect(page.getByTestId('onboardingGoalOption3')).toHaveAttribute('aria-pressed', 'true');
  await expect(page.getByTestId('onboardingGoalOption1')).toHaveAttribute('aria-pressed', 'false');

  for (const [i, question] of questions.entries()) {
    await shows(page, `onboarding${question}Question`);
    await shows(page, `onboardingStepTracker${i}Active`);
    if (question === 'Gender') await page.getByTestId('onboardingGenderOption2').click();
    if (question === 'Age') await page.getByTestId('onboardingAgeOption4').click();
    await goOn(page);
  }
  await shows(page, 'onboardingGamesReadyTitle');
  await isAtHome(page);
  await expect(page).toHaveURL('/gameIntro');
  expect(await readStore(page, 'prBox/prKey')).toMatchObject({ gender: 'nonBinary', age: 'age35to44' });

  await page.goBack();
  await isAtHome(page);
  await page.reload();
  await isAtHome(page);
  await page.goto('/survey2');
  await isAtHome(page);
});

test('whoever arrives as a new user can start the first stop, whatever is pointed out to them', async ({
  page,
}) => {
  await page.goto('/');
  await walkThrough(page);
  await expect(page).toHaveURL('/gameIntro');
  await page.goBack();
  await expect(page).toHaveURL('/roadmapSegmentSelectionWithAnimation');
  await page.goBack();
  await isAtHome(page);
  await expect(page.getByTestId('TabbarScreen_LeaderboardEnabledTooltipKey')).toBeVisible();
  await page.getByTestId('bundle0').tap();
  await page.getByTestId('bundleStartButton').tap({ timeout: 10_000 });
  await expect(page).toHaveURL('/gameIntro');
});

test('any address leads a new user to the start, and skipping leads past it', async ({ page }) => {
  await page.goto('/settings');
  await goOn(page);
  await shows(page, 'onboardingWelcome2Title');
  await keepsStep(page, 'welcome2');
  await page.reload();
  await shows(page, 'onboardingWelcome2Title');
  await page.goBack();
  await shows(page, 'onboardingWelcome1Title');
  await goOn(page);
  await shows(page, 'onboardingWelcome2Title');
  await page.getByTestId('onboardingSkipButton').dblclick();
  await shows(page, 'onboardingGoalsQuestion');
  await page.getByTestId('onboardingSkipButton').click();
  await isAtHome(page);
});

test.describe('in Arabic', () => {
  test.use({ locale: 'ar-AR' });

  test('the keyboard alone leads through', async ({ page }) => {
    const press = async (testId: string, key = 'Enter') => {
      const wanted = page.getByTestId(testId);
      await expect(async () => {
        await page.keyboard.press('Tab');
        await expect(wanted).toBeFocused({ timeout: 100 });
      }).toPass();
      await page.keyboard.press(key);
    };
    await page.goto('/');
    await shows(page, 'onboardingWelcome1Title');
    for (let welcome = 0; welcome < 3; welcome++) await press('nextButton');
    for (const question of questions) {
      await shows(page, `onboarding${question}Question`);
      if (question === 'Age') await press('agePicker', 'ArrowUp');
      if (question === 'DailyGoal') await press('onboardingDailyGoalOption0', 'Space');
      await press('nextButton');
    }
    await isAtHome(page);
    expect(await readStore(page, 'prBox/prKey')).toMatchObject({ age: 'age18to24' });
  });
});

test('where the configuration asks for it, a first round of games comes before home', async ({ page }) => {
  const onboardingParams = {
    gamifiedOnbEnabled: true,
    // One twice, and one that has no place in an onboarding.
    gamifiedOnbGames: ['drawOneLine', 'drawOneLine', 'sudoku', 'smoothie'],
  };
  await page.route('**/lumora/config.json', route => route.fulfill({ json: { onboardingParams } }));
  await page.goto('/');
  await page.getByTestId('onboardingSkipButton').click();
  await shows(page, 'onboardingGoalsQuestion');
  await page.getByTestId('onboardingSkipButton').click();
  await shows(page, 'onboardingGamesTitle');
  await goOn(page);
  // A won game closes by itself, and so does one that was left.
  await shows(page, 'page/drawOneLineOnb');
  await winGame.drawOneLine!(page);
  await shows(page, 'page/smoothieOnb');
  await page.getByTestId('pauseButton').click();
  await page.getByTestId('pauseGameButton-leave').click();
  await shows(page, 'onboardingLoadingText1');
  await isAtHome(page);
  await page.evaluate(() => history.forward());
  await isAtHome(page);
});

test('where the configuration asks for it, the answers are told once more before the end', async ({
  page,
}) => {
  const config = { onboardingParams: { isPersonalizedLoadingActive: true } };
  await page.route('**/lumora/config.json', route => route.fulfill({ json: config }));
  const answers = { focus: ['improveMyMemory'], tests: ['iq'] };
  const begunOnboarding = { type: 'vimzoSurvey3', step: 'age', answers };
  await open(page, {
    route: '/vimzoSurvey3',
    stored: { ...begun('vimzoSurvey3'), 'userInfoBox/begunOnboarding': begunOnboarding },
  });
  await shows(page, 'onboardingAgeQuestion');
  await goOn(page);
  for (let card = 0; card < 3; card++) await page.getByTestId('nextCard').click();
  await expect(page.getByText('I want to remember more')).toBeVisible();
  await expect(page.getByText('IQ test')).toBeVisible();
  await page.getByTestId('nextCard').click();
  await goOn(page);
  await shows(page, 'onboardingBenefitsTitle');
});

test.describe('on the smallest phone', () => {
  test.use({ viewport: { width: 320, height: 568 }, contextOptions: { reducedMotion: 'reduce' } });

  for (const [type, route] of Object.entries(onboardingRoutes)) {
    test(`"${type}" can be read, gone back in and reloaded, and never comes again`, async ({ page }) => {
      await open(page, { route, stored: begun(type) });
      const way: string[] = [];
      const chosen = () =>
        page
          .locator('[data-step] [aria-pressed="true"]')
          .evaluateAll(options => options.map(option => option.dataset.testid));
      await walkThrough(page, async step => {
        await expect.poll(() => unreadableTexts(page)).toEqual([]);
        if (way.push(step) !== 4) return;
        const answers = await chosen();
        await keepsStep(page, step);
        await page.reload();
        await expect.poll(() => shownStep(page)).toBe(step);
        expect(await chosen()).toEqual(answers);
        await page.goBack();
        await leaves(page, step);
        for (let back = await shownStep(page); back !== step; back = await shownStep(page)) {
          await goOn(page);
          await leaves(page, back!);
        }
        expect(await chosen()).toEqual(answers);
      });
      expect(way.length).toBeGreaterThan(4);
      await isAtHome(page);
      expect(await readStore(page, 'userInfoBox/begunOnboarding')).toBeUndefined();
      await page.goto(route);
      await isAtHome(page);
    });
  }
});
