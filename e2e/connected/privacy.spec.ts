import { readFileSync } from 'node:fs';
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
  const { pathname, search } = new URL(request.url());
  return request.method() === 'GET' && !search && !pathname.startsWith('/platform');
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

/** Answers the last questions of a test. */
async function endTest(page: Page, testName: string, questions: number, option: number): Promise<void> {
  const answers = Object.fromEntries(Array.from({ length: questions - 2 }, (_, place) => [place, place % 5]));
  const stored = { 'userInfoBox/testResultsKey': { [testName]: { answers } } };
  await open(page, { route: '/testIntro', args: { testName }, stored });
  await page.getByTestId('testIntroTakeTestButton').click();
  await answer(page, option, questions - 1, questions);
}

async function takeTests(page: Page): Promise<void> {
  await endTest(page, 'anxietyLevel', 16, 3);
  await expect(page).toHaveURL(/testReport/);
  await page.getByRole('button', { name: 'Close' }).click();
  await endTest(page, 'visualIq', 25, 5);
  await page.getByTestId('iqTestResultCertificateButton').click();
  await page.getByTestId('certificateNameField').fill(name);
  await page.getByTestId('certificateCreateButton').click();
  await expect(page.getByTestId('certificatePreview')).toBeVisible();
}

test('a day with the app tells a stranger nothing of the person', async ({ page, context, gateway }) => {
  const requests: Request[] = [];
  context.on('request', request => void (isFile(request) || requests.push(request)));
  await introduceOneself(page);
  await takeTests(page);
  await open(page, { route: '/basicMath' });
  await winLevel(page, true);
  await open(page, { route: '/settings' });
  await page.getByTestId('settingsSound').click();
  await keeps(page, 'userInfoBox/settingsSoundOn', false);
  const { events } = gateway.received;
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

  const [{ score }] = (await readStore(page, 'userInfoBox/test_result_logs')) as [{ score: number }];
  const told = events.flatMap(({ properties }) => properties);
  expect(told.filter(({ value }) => Object.values(value).map(String).includes(String(score)))).toEqual([]);
  const aboutTests = events.filter(({ properties }) => properties.some(({ key }) => key === 'test'));
  const keys = new Set(aboutTests.flatMap(({ properties }) => properties.map(({ key }) => key)));
  const harmless = ['test', 'source', 'order', 'questionOrder'];
  const common = ['experiments', 'experiment_variant', 'build_number', 'lumora_version'];
  expect([...keys].sort()).toEqual([...harmless, ...common].sort());
});
