import { useEffect, useState } from 'preact/hooks';
import { capitalise } from '../../base/capitalise';
import type { TestType } from '../../config/names';
import { isTextKey, t } from '../../data/texts';
import { logAnalyticsEvent } from '../../gateway/events';
import { type OpenPage, popUntil } from '../../navigation/navigator';
import { Vimzo } from '../../ui/art/vimzo/Vimzo';
import { loadTestContent, type TestContent } from '../content';
import { TestEmblem } from '../emblems/TestEmblem';
import { Loaded } from '../Loaded';
import { testStatus } from '../model/store';
import { Feedback } from './Feedback';
import { selectTestInterpretation } from './interpretation';
import css from './ReportPage.module.css';
import { ResultPage } from './ResultPage';
import { SectionPicture } from './SectionPicture';

/** The letter that a self-test ends with. What was answered stays out of every event. */
export default function ReportPage({ page }: { page: OpenPage }) {
  const test = page.args.testName as TestType;
  const testName = t(test);
  useEffect(() => {
    const { testStartSource = '', order = -1 } = page.args;
    const told = { test: testName, source: String(testStartSource), order: String(order) };
    logAnalyticsEvent('test_completed', told);
    logAnalyticsEvent('test_result_viewed', told);
  }, []);
  const close = () => {
    logAnalyticsEvent('test_result_closed', { source: testName });
    popUntil('/tabbar');
  };
  return (
    <ResultPage title={t('testReportScreenHeaderTitle', { testName })} onClose={close}>
      <Loaded name={`report ${test}`} load={() => loadTestContent(test)}>
        {content => (
          <>
            <div class={css.stage}>
              <Vimzo pose="lookUp" size={88} />
              <TestEmblem test={test} class={css.emblem} />
            </div>
            <Letter test={test} content={content} />
            <Feedback />
          </>
        )}
      </Loaded>
    </ResultPage>
  );
}

function Letter({ test, content }: { test: TestType; content: TestContent }) {
  // Another result must not change what is being read.
  const [results] = useState(() => testStatus.peek()[test]?.results);
  const { summary, detail = '' } = selectTestInterpretation(content, results) ?? {};
  return (
    <article class={css.letter}>
      <p class={css.heading}>{t('testReportYourResults')}</p>
      <h2 data-testid="testReportSummary">{summary}</h2>
      <div class={css.detail}>
        {detail.split('\n').map(line => (
          <p key={line}>{line}</p>
        ))}
      </div>
      {Object.entries(content.reports).map(([section, text]) => (
        <section key={section}>
          <SectionPicture section={section} />
          <div>
            <h3>{headingOf(section)}</h3>
            <p>{text}</p>
          </div>
        </section>
      ))}
    </article>
  );
}

function headingOf(section: string): string {
  const key = `testResult${capitalise(section)}`;
  return isTextKey(key) ? t(key) : key;
}
