import type { GameId } from '../src/base/games';
import { hears, listen } from './heard';
import { open } from './open';
import { expect, type Page, test } from './test';
import { winGame } from './winning';

interface Heard {
  /** Missing where each move can be a good one, or where the focus goes on to what is next. */
  readonly right?: RegExp;
  /** Missing where nothing can go wrong. */
  readonly wrong?: RegExp;
}

const usual: Heard = { right: /^Right$/, wrong: /^Wrong/ };

/** What each game says of a right move and of a wrong one. */
const games: Record<GameId, Heard> = {
  arrowAway: { wrong: /^Wrong\. \d of 3 lives left$/ },
  arrows: { ...usual, right: /^(Up|Down|Left|Right)/ },
  basicMath: usual,
  cerealShuffle: usual,
  chasingFireflies: usual,
  colorBlock: usual,
  connectBalls: usual,
  crackTheCode: usual,
  crosswords: { right: /^\w+: Right$/, wrong: /^\w+: Wrong$/ },
  drawOneLine: { wrong: /^Wrong$/ },
  hiddenOwls: usual,
  laundryService: { ...usual, right: /^(Dots|Stripes|Diamonds|Plain)$/ },
  matchThePair: usual,
  mathClass: { ...usual, right: /^Well spotted!$/ },
  missingNumber: usual,
  nonogram: { ...usual, wrong: /^Wrong\. \d of 3 lives left$/ },
  numberMining: usual,
  oddOneOut: usual,
  roboticFlows: { right: /^Right$/ },
  shellCollector: usual,
  smoothie: usual,
  sudoku: { ...usual, wrong: /^Mistakes 1\/3$/ },
  towersOfHanoi: { wrong: /^Wrong$/ },
  trueDetective: usual,
  vimzodoku: { ...usual, wrong: /^Wrong\. \d of 3 lives left$/ },
  wordBubbleSort: { ...usual, right: /^[\w' -]+, [\w' -]+$/ },
  wordPuzzle: usual,
  zooQuest: { ...usual, wrong: /^Wrong\. \d of 3 lives left$/ },
};

/** Taps, swipes and presses keys anywhere on the board and its answers, but uses no help. */
async function playAtRandom(page: Page, isOver: () => boolean): Promise<void> {
  const help = /tool|hint|again|undo|erase|notes|icon|add/i;
  const buttons = page.locator('[data-playground]:not([inert]) button:enabled');
  const anyOf = <T>(all: readonly T[]) => all[Math.floor(Math.random() * all.length)];
  const onward = page.getByTestId('endCard').getByRole('button').first();
  while (!isOver()) {
    // Even chance may win a level, and the keys pressed here keep the next one from coming by itself.
    if (await onward.isVisible()) await onward.click();
    const names = await buttons.evaluateAll(all => all.map(one => one.dataset.testid ?? ''));
    const button = page.getByTestId(anyOf(names.filter(name => name && !help.test(name))) ?? 'gameBoard');
    // It may have left the board with the first of them.
    for (let clicks = anyOf([1, 2])!; clicks > 0 && (await button.count()) > 0; clicks--)
      await button.dispatchEvent('click', {}, { timeout: 1000 }).catch(() => {});
    await page.keyboard.press(anyOf(['ArrowUp', 'ArrowDown', 'ArrowLeft', 'ArrowRight'])!);
    const box = await button.boundingBox({ timeout: 1000 }).catch(() => null);
    if (!box) continue;
    const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
    await page.mouse.move(x, y);
    await page.mouse.down();
    await page.mouse.move(x + anyOf([-70, 70])!, y + anyOf([-70, 0, 70])!, { steps: 5 });
    await page.mouse.up();
  }
}

for (const [game, { right, wrong }] of Object.entries(games) as [GameId, Heard][])
  test(`${game} says what it begins with, and tells right from wrong`, async ({ page }) => {
    test.slow();
    const played = [0, 1].map(level => ({ level, date: 1 }));
    const stored = { 'userInfoBox/levelStatus': { [game]: played }, 'userInfoBox/runningLevel': null };
    const opening = { route: `/${game}`, stored } as const;
    await listen(page);
    await open(page, opening);
    const focused = page.locator('[data-testid="gameBoard"]:focus, [data-testid="gameBoard"] :focus');
    await focused.waitFor({ state: 'attached' });
    const told = await focused.evaluate(element => {
      const labelled = [element, ...element.querySelectorAll('[aria-label]')];
      return labelled.map(one => one.ariaLabel ?? '').join('') + element.textContent;
    });
    expect(told.trim()).not.toBe('');

    if (wrong) {
      let isHeard = false;
      const isOver = hears(page, wrong).finally(() => {
        isHeard = true;
      });
      await Promise.all([isOver, playAtRandom(page, () => isHeard)]);
    }
    if (right) {
      await open(page, opening);
      // The page closes before the level is won.
      winGame[game]!(page).catch(() => {});
      await hears(page, right);
    }
  });

test('what opens says what it is: home, a stop’s card, a popup, another tab', async ({ page }) => {
  const focused = page.locator(':focus');
  await open(page);
  await expect(focused).toHaveAccessibleName('Home');
  await expect(focused).toHaveAccessibleDescription(/^Bundle 1 of \d+, up now: .+ 3 games left today\. \w/);
  const stop = page.locator('[data-state="current"]');
  // From the title over the day's games.
  for (let i = 0; i < 7; i++) await page.keyboard.press('Tab');
  await expect(stop).toBeFocused();
  await stop.press('Enter');
  await expect(page.getByTestId('currentBundleTooltip')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(stop).toBeFocused();
  await stop.press('Enter');
  await page.getByTestId('bundleChangeButton').press('Enter');
  // Some screen readers would read a description twice.
  await expect(focused).toHaveAccessibleName(/^Change a game Swap .+ for$/);
  await expect(focused).toHaveAccessibleDescription('');
  await page.keyboard.press('Escape');
  await expect(stop).toBeFocused();
  await page.getByTestId('progress').press('Enter');
  await expect(page.getByRole('heading', { level: 1, name: 'Progress' })).toBeFocused();
});

test('how a game is played is said as well as shown, and the board has the focus then', async ({ page }) => {
  await open(page, { route: '/gameIntro', args: { game: 'chasingFireflies', source: 'games' } });
  await page.getByTestId('startButton').press('Enter');
  await expect(page.getByTestId('howToPlayRule')).toHaveAttribute('aria-live', 'polite');
  await page.getByTestId('howToPlayButton').press('Enter');
  await expect(page.getByTestId('gameBoard').locator(':focus')).toHaveAccessibleName('1, 1');
});
