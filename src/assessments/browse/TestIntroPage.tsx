import { useMemo } from 'preact/hooks';
import AlarmClock from '~icons/fluent-emoji-flat/alarm-clock';
import Puzzle from '~icons/fluent-emoji-flat/puzzle-piece';
import type { TestType } from '../../config/names';
import { t } from '../../data/texts';
import { logAnalyticsEvent } from '../../platform/events';
import { type OpenPage, pop, push } from '../../platform/navigator';
import { Icon } from '../../ui/art/icons/Icon';
import { Vimzo } from '../../ui/art/vimzo/Vimzo';
import { Button } from '../../ui/Button';
import { FitText } from '../../ui/FitText';
import { loadTestContent } from '../content';
import { TestEmblem } from '../emblems/TestEmblem';
import { Loaded } from '../Loaded';
import { readTestLaunch, startTest, type TestLaunch } from '../launch';
import { type IqTestResultRecord, iqTests, iqTestTypeFromTestName, type TestResult } from '../model/records';
import { hasStartedTestAnswers, latestTestResult } from '../model/store';
import { NightButton } from '../NightButton';
import { NightBar, Stars } from '../NightPage';
import { IntroSections } from './IntroSections';
import { testSections } from './sections';
import css from './TestIntroPage.module.css';
import { categoryTitle, durationText, questionCountText } from './texts';

/** The way into every test: what it is about, how long it takes, what to know before. */
export default function TestIntroPage({ page }: { page: OpenPage }) {
  const launch = useMemo(() => readTestLaunch(page.args), []);
  if (!launch) return null;
  const { test } = launch;
  const category = testSections().find(({ tests }) => tests.includes(test))?.category;
  const result = resultOf(test);
  return (
    <div class={css.page}>
      <div class={css.scene}>
        <Scene />
        <NightBar
          start={
            <NightButton icon="back" label={t('back')} testId="testIntroBackButton" onClick={() => pop()} />
          }
        />
        <Vimzo pose="point" size={112} class={css.vimzo} />
        <TestEmblem test={test} class={css.emblem} />
      </div>
      <main class={css.panel}>
        {category && (
          <p class={css.category} data-testid="testIntroCategory">
            {categoryTitle(category)}
          </p>
        )}
        <h1 class={css.name}>
          <FitText maxLines={2} testId="testIntroName">
            {t(test)}
          </FitText>
        </h1>
        <p class={css.facts}>
          <span class={css.fact} data-testid="testIntroDuration">
            <AlarmClock />
            {durationText(test)}
          </span>
          <span class={css.fact} data-testid="testIntroQuestionCount">
            <Puzzle />
            {questionCountText(test)}
          </span>
        </p>
        {result && (
          <button
            type="button"
            class={css.result}
            data-testid="testIntroSeeTestResultButton"
            onClick={() => showResult(test, result)}
          >
            <Icon name="progress" />
            <span>{t('testIntroSeeYourTestResult')}</span>
            <Icon name="next" />
          </button>
        )}
        <Loaded name={`test introduction ${test}`} load={() => loadTestContent(test)}>
          {({ intro }) => <IntroSections sections={intro} />}
        </Loaded>
      </main>
      <footer class={css.foot}>
        <StartButton page={page} launch={launch} isRetake={result !== undefined} />
      </footer>
    </div>
  );
}

/** Of the four IQ tests the last result can be seen again. */
function resultOf(test: TestType): TestResult | undefined {
  const iqTest = Object.values(iqTests).find(name => name === test);
  return iqTest && latestTestResult(iqTest);
}

function showResult(test: TestType, result: TestResult): void {
  const record: IqTestResultRecord = {
    testName: test,
    iqScore: result.score,
    correctAnswerCount: result.correctAnswerCount,
    incorrectAnswerCount: result.incorrectAnswerCount,
    wrongAnswersList: result.wrongAnsweredQuestionIds,
    iqTestTypeEnum: iqTestTypeFromTestName(test),
    sourcePage: 'testIntro',
  };
  void push('/iqTestResult', { ...record });
}

interface StartProps {
  page: OpenPage;
  launch: TestLaunch;
  isRetake: boolean;
}

function StartButton({ page, launch: { test, order }, isRetake }: StartProps) {
  const hasAnswers = hasStartedTestAnswers(test);
  const start = () => {
    const told = { test, order: String(order ?? -1) };
    if (isRetake && !hasAnswers) logAnalyticsEvent('click_retake_test', told);
    else logAnalyticsEvent('click_take_test', { ...told, source: page.args.source as string | undefined });
    startTest(page.args);
  };
  const label = isRetake ? 'testIntroRetakeTest' : 'testIntroScreenTakeTest';
  return (
    <Button size="large" onClick={start} testId="testIntroTakeTestButton">
      {t(hasAnswers ? 'completeTest' : label)}
    </Button>
  );
}

function Scene() {
  return (
    <>
      <Stars class={css.stars} />
      <svg class={css.land} viewBox="0 0 375 330" aria-hidden="true">
        <circle cx="226" cy="150" r="150" fill="#8b6fe0" opacity=".45" />
        <circle cx="226" cy="150" r="104" fill="#a48ff0" opacity=".4" />
        <path d="M-600 330V250Q0 250 0 236Q110 196 220 232T375 222Q900 200 1000 240V330z" fill="#4b3399" />
        <path d="M-600 330V280Q0 280 0 268Q120 236 240 262T375 262Q900 240 1000 270V330z" fill="#412b8a" />
        <ellipse cx="80" cy="283" rx="44" ry="8" fill="#2b1b55" opacity=".35" />
        <path d="M143 260v18a89 33 0 0 0 178 0v-18z" fill="#5b41ab" />
        <path d="M143 260v12a89 33 0 0 0 178 0v-12z" fill="#7a5fd0" />
        <ellipse cx="232" cy="260" rx="89" ry="33" fill="#c0b0f6" />
        <ellipse cx="232" cy="260" rx="57" ry="19" fill="#a48ff0" />
      </svg>
    </>
  );
}
