import { open } from '../open';
import { expect, hurriedTest as test } from '../test';
import { testersCode } from './sights';

test('only the code opens the testers’ room, and guessing takes time', async ({ page }) => {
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
