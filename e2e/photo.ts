import type { Page } from '@playwright/test';

/** Picks a file for the profile's picture, on the sheet that is open. */
export async function choosePhoto(page: Page, name: string, buffer: Buffer) {
  const choosing = page.waitForEvent('filechooser');
  await page.getByTestId('editProfileChooseFromGalleryButton').click();
  await (await choosing).setFiles({ name, mimeType: 'image/jpeg', buffer });
}
