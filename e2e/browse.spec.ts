import { open } from './open';
import { keeps } from './store';
import { expect, test } from './test';

test('a first game: from its card by difficulty and how to play to the board, then straight there', async ({
  page,
}) => {
  await open(page);
  await page.getByTestId('games').click();
  await page.getByTestId('categoryFilter-mentalMath').click();
  await expect(page.getByTestId('gameSection-mentalMath')).toBeVisible();
  await expect(page.getByTestId('gameSection-problemSolving')).toBeHidden();
  await page.getByTestId('gameCardBasicMath').click();

  await expect(page.getByTestId('gameIntroTitle')).toHaveText('Basic Math');
  await page.getByTestId('difficulty-hard').check();
  await keeps(page, 'userInfoBox/selectedDifficulties', { basicMath: 'hard' });
  await page.reload();
  await expect(page.getByTestId('difficulty-hard')).toBeChecked();
  await page.getByTestId('startButton').click();

  await expect(page.getByTestId('howToPlayBoard')).toBeVisible();
  await page.getByTestId('howToPlayButton').click();
  await expect(page.getByTestId('gameBoard')).toBeVisible();
  // The game stands right above the tabs: what led to it is gone.
  await expect(page.getByTestId('page/gameIntro')).toHaveCount(0);
  await expect(page.getByTestId('page/howToPlay')).toHaveCount(0);

  await open(page, { route: '/gameIntro', args: { game: 'basicMath' } });
  await page.getByTestId('startButton').click();
  await expect(page.getByTestId('gameBoard')).toBeVisible();
});

test('the how-to-play page plays the real board again and again, and keeps nothing of it', async ({
  page,
}) => {
  await open(page, { route: '/gameIntro', args: { game: 'basicMath' } });
  await page.getByTestId('tutorialButton').click();
  const solved = page.getByTestId('howToPlayBoard').locator('xpath=..').locator('[data-look="correct"]');
  await expect(solved).toBeVisible();
  // On a slow machine it may rest by now, as nobody has touched it for a while.
  await page.keyboard.press('Shift');
  await expect(solved).toBeHidden();
  await expect(solved).toBeVisible();
  await page.getByTestId('howToPlayButton').click();
  await expect(page.getByTestId('startButton')).toBeInViewport();
  await expect(page.getByTestId('gameIntroScore')).toBeHidden();
  await expect(page.getByText('Level 1/')).toBeVisible();
});

test('the first board shows how the game is played, but not to those who have just watched it', async ({
  page,
}) => {
  const start = async () => {
    await open(page, {
      route: '/gameIntro',
      args: { game: 'basicMath' },
      stored: { 'userInfoBox/tutorialStatus': [] },
    });
    await page.getByTestId('startButton').click();
  };
  await start();
  await page.getByTestId('howToPlayButton').click();
  await expect(page.getByTestId('skip_tutorial_button_key')).toBeVisible();

  await start();
  await expect(page.getByTestId('tutorialHand')).toHaveAttribute('data-shown', 'true');
  await page.getByTestId('howToPlayButton').click();
  await expect(page.getByText('Round 1/5')).toBeVisible();
});

test('an introduction without a game that can be played leads home', async ({ page }) => {
  await open(page);
  await page.goto('/gameIntro');
  await expect(page.getByTestId('tabBarScreen')).toBeVisible();
});
