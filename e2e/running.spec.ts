import { open } from './open';
import { expect, test } from './test';

const played = [0, 1, 2].map(level => ({ level, date: 1 }));

test('a long game outlives its page: paused after a reload and at the next start, gone once it is left', async ({
  page,
  context,
}) => {
  await open(page, { route: '/sudoku', stored: { 'userInfoBox/levelStatus': { sudoku: played } } });
  const cell = page.locator('[data-testid^="sudokuCell"]:not(:has(span))').first();
  const key = (await cell.getAttribute('data-testid'))!;
  await cell.click();
  await page.getByTestId('sudokuNotes').click();
  await page.locator('[data-testid^="number_key_"]:enabled').first().click();
  const note = await page.getByTestId(key).innerText();
  expect(note).not.toBe('');

  await page.reload();
  await expect(page.getByTestId('pausePage')).toBeVisible();
  await page.getByTestId('pauseGameButton-continue').tap();
  await expect(page.getByTestId(key)).toHaveText(note);
  await expect(page.locator('[data-testid^="sudokuCell"]:focus')).toBeVisible();
  await expect(page.locator(':focus-visible'), 'a ring after a touch').toHaveCount(0);

  // While this tab plays, another one begins at home and stays there.
  const other = await context.newPage();
  await other.goto('/tabbar');
  await expect(other.getByTestId('games')).toBeVisible();
  await other.waitForTimeout(1500);
  expect(other.url()).toContain('/tabbar');
  await other.close();

  await page.goto('about:blank');
  await page.goto('/tabbar');
  await expect(page.getByTestId('pausePage')).toBeVisible();
  await page.getByTestId('pauseGameButton-continue').click();
  await expect(page.getByTestId(key)).toHaveText(note);
  await page.getByTestId('pauseButton').click();
  await page.getByTestId('pauseGameButton-leave').click();
  await page.getByTestId('leavePopupSecondaryButton').click();
  await page.getByTestId('games').click();

  await page.goto('/sudoku');
  await expect(page.getByTestId('sudokuBoard')).toBeVisible();
  await expect(page.getByTestId('pausePage')).toBeHidden();
  await expect(page.getByTestId(key)).toHaveText('');
});

test('blocks that have left stay away after a reload', async ({ page }) => {
  await open(page, { route: '/colorBlock', stored: { 'userInfoBox/levelStatus': { colorBlock: played } } });
  const blocks = page.getByTestId(/^colorBlockPiece/);
  await blocks.first().waitFor();
  const count = await blocks.count();
  // Any way will do: one of the blocks can leave at once.
  for (let i = 0; (await blocks.count()) === count; i = (i + 1) % count)
    for (const key of ['ArrowLeft', 'ArrowUp', 'ArrowRight', 'ArrowDown']) {
      if ((await blocks.count()) === count) await blocks.nth(i).press(key);
      await page.waitForTimeout(600);
    }
  const left = await blocks.count();
  await page.reload();
  await page.getByTestId('pauseGameButton-continue').tap();
  await expect(blocks).toHaveCount(left);
});
