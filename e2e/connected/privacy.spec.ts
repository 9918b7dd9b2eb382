import { readFileSync } from 'node:fs';
import type { UploadedEvent } from '../../src/gateway/eventQueue';
import { answer } from '../answering';
import { winLevel } from '../basicMath';
import { open } from '../open';
import { choosePhoto } from '../photo';
import { keeps, readStore } from '../store';
import { walkThrough } from '../walk';
import { expect, type Page, type Request, test } from './test';

const name = 'Quirina';

/** Fetching the app's own files tells nothing but their names. */
const isFile = (request: Request) => {
  const { hostname, pathname, search } = new URL(request.url());
  return (
    hostname === 'localhost' && request.method() === 'GET' && !search && !pathname.startsWith('/platform')
  );
};

async function introduceOneself(page: Page): Promise<void> {
  await page.goto('/');
  await walkThrough(page, async step => {
    if (step === 'gender') await page.getByTestId('onboardingGenderOption2').click();
    if (step === 'age') await page.getByTestId('onboardingAgeOption4').click();
  });
  await open(page);
  await page.getByTestId('progress').click();
  await page.getByTestId('progressProfileAvatar').click();
  await choosePhoto(page, 'me.png', readFileSync('docs/screen.png'));
  await page.getByTestId('editProfileNameInput').fill(name);
  await page.getByTestId('editProfileSaveButton').click();
  await expect(page.getByTestId('progressProfileName')).toHaveText(name);
}

/** Answers the last questions of a test like all before them. */
async function endTest(page: Page, testName: string, questions: number, option: number): Promise<void> {
  const answers = Object.fromEntries(Array.from({ length: questions - 2 }, (_, place) => [place, option]));
  const stored = { 'userInfoBox/testStatus': {}, 'userInfoBox/testResultsKey': { [testName]: { answers } } };
  await open(page, { route: '/testIntro', args: { testName }, stored });
  await page.getByTestId('testIntroTakeTestButton').click();
  await answer(page, option, questions - 1, questions);
}

async function takeTests(page: Page, option: number): Promise<void> {
  await endTest(page, 'anxietyLevel', 16, option);
  await expect(page).toHaveURL(/testReport/);
  await page.getByRole('button', { name: 'Close' }).click();
  await endTest(page, 'visualIq', 25, option);
  await page.getByTestId('iqTestResultCertificateButton').click();
  await page.getByTestId('certificateNameField').fill(name);
  await page.getByTestId('certificateCreateButton').click();
  await expect(page.getByTestId('certificatePreview')).toBeVisible();
}

/** What the platform hears from the first question to the certificate, without the ids that are new each time. */
async function toldOfTests(page: Page, events: readonly UploadedEvent[], option: number): Promise<string[]> {
  const before = events.length;
  const names = () => events.slice(before).map(({ event_name }) => event_name);
  await takeTests(page, option);
  await expect.poll(names).toContain('certificate_created');
  const told = events
    .slice(before + names().indexOf('test_started'), before + names().indexOf('certificate_created') + 1)
    // A page that is left has more or less time to tell of that.
    .filter(({ event_name }) => !/^app_(hidden|background|detached)$/.test(event_name))
    .map(
      ({ event_name, properties }) => event_name + JSON.stringify(properties).replace(/[\da-f-]{36}/g, ''),
    );
  return [...new Set(told)].sort();
}

test('a day with the app tells a stranger nothing of the person', async ({ page, context, gateway }) => {
  test.slow();
  const requests: Request[] = [];
  context.on('request', request => void (isFile(request) || requests.push(request)));
  await introduceOneself(page);
  const { events } = gateway.received;
  const [told, toldOfOthers] = [await toldOfTests(page, events, 1), await toldOfTests(page, events, 3)];
  expect(toldOfOthers, 'whatever is answered').toEqual(told);
  await open(page, { route: '/basicMath' });
  await winLevel(page, true);
  await open(page, { route: '/settings' });
  await page.getByTestId('settingsSound').click();
  await keeps(page, 'userInfoBox/settingsSoundOn', false);
  await expect.poll(() => events.map(({ event_name }) => event_name)).toContain('sound_off');

  const { gender, age, galleryImageBytes } = (await readStore(page, 'prBox/prKey')) as {
    gender: string;
    age: string;
    galleryImageBytes: number[];
  };
  const photo = Buffer.from(galleryImageBytes);
  const secrets = [
    name,
    gender,
    age,
    'anxiety',
    photo.toString('base64', 300, 330),
    photo.subarray(300, 310).join(),
  ];
  const sent = requests
    .map(
      request => decodeURIComponent(request.url()) + JSON.stringify(request.headers()) + request.postData(),
    )
    .join('\n');
  for (const secret of secrets) expect(sent.toLowerCase()).not.toContain(secret.toLowerCase());
  expect(sent).not.toMatch(/[\w.+-]+@[\w-]+\.\w/);
});
