import { readdirSync, readFileSync } from 'node:fs';
import { open } from '../open';
import { expect, hurriedTest, type Page, test } from '../test';
import { isTester, testersCode } from './sights';

hurriedTest('only the code opens the testers’ room, and guessing takes time', async ({ page }) => {
  const stored = { 'platformBox/testersWait': { wrongTries: 5, until: 0 } };
  await open(page, { route: '/settings', stored });
  for (let tap = 0; tap < 10; tap++) {
    await expect(page).toHaveURL('/settings');
    await page.getByTestId('appVersion').tap();
  }

  const room = page.getByTestId('page/testers');
  const submit = room.getByRole('button', { name: 'Open' });
  await room.getByLabel('Access code').fill('a guess');
  await submit.click();
  await expect(room.getByRole('status')).toContainText('Wrong code');
  await page.reload();
  await room.getByLabel('Access code').fill(testersCode);
  await expect(submit).toBeDisabled();
  await page.clock.fastForward(64_000);
  await submit.click();
  await room.getByRole('button', { name: 'Along the path' }).waitFor();

  await page.reload();
  await room.getByRole('button', { name: 'Lock it on this device' }).click();
  await expect(room.getByLabel('Access code')).toBeVisible();
});

test('players fetch nothing of the room, not even for times without a network', async ({ page }) => {
  const built = readdirSync('dist-connected/built');
  const copy = built.find(file => /^app-.*\.json$/.test(file))!;
  const packed: [path: string][] = JSON.parse(readFileSync(`dist-connected/built/${copy}`, 'utf8'));
  const asked: string[] = [];
  page.on('request', request => asked.push(request.url()));
  await open(page, { route: '/settings' });
  await page.waitForLoadState('networkidle');
  const ofRoom = (files: string[]) => files.filter(file => file.includes('testers-'));
  expect(ofRoom(built)).not.toEqual([]);
  expect(ofRoom([...packed.map(([path]) => path), ...asked])).toEqual([]);
});

const inRoom = (page: Page, name: string) => page.getByTestId('page/testers').getByRole('button', { name });

/** Back and forth by hand, until the app notices. */
async function shake(page: Page): Promise<void> {
  const stroke = () =>
    dispatchEvent(new DeviceMotionEvent('devicemotion', { acceleration: { x: 9, y: 4, z: 0 } }));
  while (!(await page.getByTestId('page/testers').isVisible())) {
    await page.evaluate(stroke);
    await page.waitForTimeout(250);
  }
}

test('a tester sees what users of old versions are told', async ({ page }) => {
  for (const [row, title] of [
    ['News of levels', 'New pictures to draw'],
    ['News of points', 'Every point counts'],
  ] as const) {
    await open(page, { route: '/testers', stored: isTester });
    await inRoom(page, row).click();
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await page.getByTestId('closeButton').click();
    await expect(page.getByTestId('today')).toBeVisible();
  }
});

for (const game of ['sudoku', 'basicMath', 'arrowAway', 'smoothie']) {
  test(`a tester jumps to a level of ${game} and has it solved`, async ({ page }) => {
    await open(page, { route: '/testers', stored: isTester });
    // No ad comes between.
    await inRoom(page, 'Popups').click();
    await inRoom(page, 'none').click();
    await page.goBack();
    await inRoom(page, 'To a level').click();
    await page.getByLabel('Game').selectOption(game);
    await page.getByLabel('Level, up to').fill('12');
    await inRoom(page, 'Play').click();
    await page.getByTestId('gameBoard').waitFor();
    await expect(page.getByTestId(`page/${game}`)).toContainText('Level 12');
    await page.keyboard.press('Alt+Shift+T');
    await inRoom(page, 'Solve the open level').last().click();
    await page.getByTestId('endCard').waitFor();
  });
}

test('a tester meets an onboarding as a new user, and comes back to what was stored', async ({ page }) => {
  await open(page, { route: '/testers', stored: { ...isTester, 'userInfoBox/locale': 'de-DE' } });
  await inRoom(page, 'Into an onboarding').click();
  await inRoom(page, 'adhd').click();
  await expect(page).toHaveURL('/adhdOnboarding');
  await page.reload();
  await expect(page).toHaveURL('/adhdOnboarding');
  await shake(page);
  await inRoom(page, 'Back to my own').click();
  await expect(page.getByTestId('tabBarScreen')).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('lang', 'de-DE');

  await page.keyboard.press('Alt+Shift+T');
  await inRoom(page, 'Go on with a copy').click();
  await page.getByTestId('tabBarScreen').waitFor();
  await page.keyboard.press('Alt+Shift+T');
  await inRoom(page, 'To a day').click();
  await inRoom(page, 'A day on').click();
  await expect(page.getByLabel('Today is')).toHaveValue('2027-05-13');
  await page.goBack();
  page.on('dialog', question => question.accept());
  await inRoom(page, 'Delete everything').click();
  await expect(page).toHaveURL('/survey2');
  await page.keyboard.press('Alt+Shift+T');
  await inRoom(page, 'Back to my own').click();
  await expect(page.locator('html')).toHaveAttribute('lang', 'de-DE');
});

test('another site can’t open the app as a trial, with a user who is greeted as a new one', async ({
  page,
}) => {
  await open(page);
  await page.evaluate(() => {
    window.name = 'vexaro trial';
  });
  await page.reload();
  await expect(page.getByTestId('tabBarScreen')).toBeVisible();
});

test('a button above all pages leads into the room and back, and can be moved out of the way', async ({
  page,
}) => {
  await open(page, { route: '/testers', stored: isTester });
  await inRoom(page, 'A button above all pages').click();
  const button = page.getByRole('button', { name: 'testers’ room' });
  await button.click();
  await expect(page).toHaveURL('/tabbar');
  await button.hover();
  await page.mouse.down();
  await page.mouse.move(100, 300, { steps: 5 });
  await page.mouse.up();
  await expect.poll(async () => (await button.boundingBox())!.x).toBe(12);
  await expect(page).toHaveURL('/tabbar');
  await button.click();
  await expect(page).toHaveURL('/testers');
  await inRoom(page, 'Lock it on this device').click();
  await expect(button).toBeHidden();
});
