import { type Opening, open } from './open';
import { keeps, readStore, slowDownStore } from './store';
import { expect, test } from './test';

const reloaded: Opening[] = [
  { route: '/tabbar' },
  { route: '/streakPage' },
  { route: '/gameIntro', args: { game: 'basicMath' } },
  { route: '/sudoku' },
];

test('the splash waits for a store that takes three seconds, and every page comes back', async ({ page }) => {
  await slowDownStore(page, 3000);
  for (const opening of reloaded) {
    await open(page, opening);
    await expect(page.locator('#splash')).toBeVisible();
    await expect(page.getByTestId(`page${opening.route}`)).toBeInViewport({ ratio: 1 });
    await expect(page).toHaveURL(opening.route);
  }
});

test('a store that is silent for long leads a known user home once it answers, with all that was said', async ({
  page,
}) => {
  const known = {
    'userInfoBox/userId': 'known',
    'userInfoBox/firstBuildVersion': '2.1.0',
    'userInfoBox/locale': 'de-DE',
    'userInfoBox/appOpenCount': 7,
  };
  const profile = { userName: 'Mara', age: 'age45to60', gender: 'preferNotToSay' };
  const store = await slowDownStore(page);
  await open(page, { route: '/settings', stored: { ...known, 'prBox/prKey': profile } });
  await page.getByTestId('onboardingSkipButton').click();
  const goOn = async (question: string) => {
    await expect(page.getByTestId(`onboarding${question}Question`)).toBeVisible();
    await page.getByTestId('nextButton').click();
  };
  for (const question of ['Goals', 'Explore', 'GrowthArea']) await goOn(question);
  await page.getByTestId('onboardingGenderOption0').click();
  for (const question of ['Gender', 'Age']) await goOn(question);
  await expect(page.getByTestId('onboardingDailyGoalQuestion')).toBeVisible();

  await store.answer();
  await expect(page).toHaveURL('/tabbar');
  await expect(page.getByTestId('games')).toHaveText('Spiele');
  await keeps(page, 'userInfoBox/appOpenCount', 8);
  for (const id of ['userInfoBox/userId', 'userInfoBox/firstBuildVersion'] as const)
    expect(await readStore(page, id)).toBe(known[id]);
  expect(await readStore(page, 'prBox/prKey')).toMatchObject({ ...profile, gender: 'female' });
});
