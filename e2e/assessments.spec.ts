import { answer, number } from './answering';
import { open } from './open';
import { pathPlayedTo } from './path';
import { keeps, readStore } from './store';
import { expect, test } from './test';

test('a test from its tile to its result, dropped and left on the way', async ({ page }) => {
  await open(page);
  await page.getByTestId('tests').click();
  await page.getByTestId('categoryFilter-mentalHealth').click();
  await page.getByTestId('testCardAnxietyLevel').click();
  await expect(page.getByTestId('testIntroQuestionCount')).toHaveText('16 questions');
  await page.getByTestId('testIntroShowMoreButtonTestIntroAbout').click();
  await page.getByTestId('testIntroTakeTestButton').click();

  await answer(page, 3, 1, 4);
  await keeps(page, 'userInfoBox/testResultsKey', { anxietyLevel: { answers: { 0: 3, 1: 3, 2: 3, 3: 3 } } });
  await page.reload();
  await expect(number(page)).toHaveText('5/16');
  await page.goBack();
  await expect(number(page)).toBeVisible();
  await page.getByTestId('pauseButton').click();
  await page.getByTestId('testPauseLeave').click();

  await page.getByTestId('tests').click();
  await page.getByTestId('testCardAnxietyLevel').first().click();
  await expect(page.getByTestId('testIntroTakeTestButton')).toHaveText('Carry on');
  await page.getByTestId('testIntroTakeTestButton').click();
  await answer(page, 1, 5, 16);
  await expect(page).toHaveURL(/testReport/);
  await keeps(page, 'userInfoBox/testResultsKey', {});
});

test('an IQ test whose result waits on its introduction', async ({ page }) => {
  const answers = Object.fromEntries(Array.from({ length: 24 }, (_, place) => [place, 0]));
  const stored = { 'userInfoBox/testResultsKey': { visualIq: { answers } } };
  await open(page, { route: '/test', args: { testName: 'visualIq' }, stored });
  await answer(page, 5, 25, 25);
  await expect(page).toHaveURL(/iqTestResult/);

  await open(page, { route: '/testIntro', args: { testName: 'visualIq' } });
  await expect(page.getByTestId('testIntroTakeTestButton')).toHaveText('Take it again');
  await page.getByTestId('testIntroSeeTestResultButton').click();
  await expect(page).toHaveURL(/iqTestResult/);
});

test('a part of a test on the path', async ({ page }) => {
  const tests = [{ test: 'basicIq', startIndex: 2, frequency: 1, isActive: true }];
  const json = { roadmapParams: { version2: 'segments', testBundleParams: { tests } } };
  await page.route('**/lumora/config.json', route => route.fulfill({ json }));
  const games = ['basicMath', 'smoothie', 'hiddenOwls'] as const;
  await open(page, { route: '/tabbar', stored: pathPlayedTo(2, games) });
  // The configuration counts from the next start on.
  await page.reload();
  await page.getByTestId('bundle2').click();
  await page.getByTestId('bundleStartButton').click();
  await answer(page, 2, 1, 5);
  await expect(page).toHaveURL(/iqTestBundleResult/);
  expect(await readStore(page, 'roadmapInfoBox/currentBundleIndexKey')).toBe(3);
});

test('the path offers a test once', async ({ page }) => {
  const path = pathPlayedTo(8, ['basicMath', 'smoothie', 'hiddenOwls']);
  await open(page, { route: '/tabbar', stored: { ...path, 'userInfoBox/shownModalTests': [] } });
  await page.getByTestId('roadmapTestClose').click();
  await expect(page.getByTestId('roadmapTestModal')).toBeHidden();
  await keeps(page, 'userInfoBox/lastModalTestBundle', 8);
  await page.reload();
  await expect(page.getByTestId('bundle8')).toBeVisible();
  await page.waitForTimeout(1500);
  await expect(page.getByTestId('roadmapTestModal')).toBeHidden();
});
