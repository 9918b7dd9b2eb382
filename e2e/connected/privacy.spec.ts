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

interface Person {
  /** One about health. */
  readonly test: string;
  readonly questions: number;
  readonly option: number;
  /** In an IQ test. */
  readonly mistakes: number;
}

const iqQuestions: { correctAnswer: number }[] = JSON.parse(
  readFileSync('public/assets/data/iq/visualIq.json', 'utf8'),
);

/** Answers the last two questions of a test whose others are answered already. */
async function endTest(
  page: Page,
  testName: string,
  given: readonly number[],
  option: number,
): Promise<void> {
  const answers = Object.fromEntries(given.slice(0, -2).map((answer, place) => [place, answer]));
  const stored = { 'userInfoBox/testStatus': {}, 'userInfoBox/testResultsKey': { [testName]: { answers } } };
  await open(page, { route: '/testIntro', args: { testName }, stored });
  await page.getByTestId('testIntroTakeTestButton').click();
  await answer(page, option, given.length - 1, given.length);
}

async function takeTests(page: Page, { test, questions, option, mistakes }: Person): Promise<void> {
  await endTest(page, test, Array(questions).fill(option), option);
  await expect(page).toHaveURL(/testReport/);
  await page.getByRole('button', { name: 'Close' }).click();
  const given = iqQuestions.map(({ correctAnswer }, i) =>
    i < mistakes ? (correctAnswer + 1) % 4 : correctAnswer,
  );
  await endTest(page, 'visualIq', given, option);
  await page.getByTestId('iqTestResultSeeWrongAnswersButton').click();
  const next = page.getByTestId('iqWrongAnswersNextButton');
  while (await next.isEnabled()) await next.click();
  await page.getByTestId('iqWrongAnswersCloseButton').click();
  await page.getByTestId('iqTestResultCertificateButton').click();
  await page.getByTestId('certificateNameField').fill(name);
  await page.getByTestId('certificateCreateButton').click();
  await expect(page.getByTestId('certificatePreview')).toBeVisible();
}

/** Each page tells of its own start, which may be over before it is left. */
const isOfStart = (name: string) =>
  /^(app|ad_load|ad_framework|config|lumora_init|navigation_bar|user_data)/.test(name);

/** All that the platform hears from the first question to the certificate, but for times and ids, which are always new. */
async function toldOfTests(page: Page, events: readonly UploadedEvent[], person: Person): Promise<string[]> {
  const before = events.length;
  const told = () => {
    // What came before may arrive late.
    const inOrder = events.slice(before).sort((a, b) => Number(a.event_time) - Number(b.event_time));
    return inOrder.slice(inOrder.findIndex(({ event_name }) => event_name === 'click_take_test'));
  };
  await takeTests(page, person);
  await expect.poll(() => told().map(({ event_name }) => event_name)).toContain('certificate_created');
  return told()
    .filter(({ event_name }) => !isOfStart(event_name))
    .map(({ event_name, page, result, properties }) =>
      JSON.stringify([event_name, page, result, properties]).replace(/[\da-f-]{36}/g, ''),
    )
    .sort();
}

test('a day with the app tells a stranger nothing of the person', async ({ page, context, gateway }) => {
  test.slow();
  const requests: Request[] = [];
  context.on('request', request => void (isFile(request) || requests.push(request)));
  await introduceOneself(page);
  const { events } = gateway.received;
  const told = await toldOfTests(page, events, {
    test: 'anxietyLevel',
    questions: 16,
    option: 1,
    mistakes: 2,
  });
  const toldOfOthers = await toldOfTests(page, events, {
    test: 'adhd',
    questions: 18,
    option: 3,
    mistakes: 7,
  });
  expect(toldOfOthers, 'whatever is taken and answered').toEqual(told);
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
    'adhd',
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
