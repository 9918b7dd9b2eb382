import { computed } from '@preact/signals';
import { listOf, mapOf } from '../../base/read';
import { type TestType, testTypes } from '../../config/names';
import { type Entries, stored } from '../../data/store';
import {
  type Answers,
  type IqTest,
  type IqTestSummary,
  iqTests,
  readTestAnswerRecord,
  readTestResult,
  readTestStatus,
  type TestAnswerRecord,
  type TestResult,
  type TestStatus,
} from './records';

/*
 * What a person answers here concerns nobody else: these entries stay on the device, and nothing of them may stand in
 * an event, a log or an export.
 */

/** The answers of tests that were begun and not finished. */
export const testAnswers = stored<Partial<Record<TestType, TestAnswerRecord>>>(
  'userInfoBox',
  'testResultsKey',
  {},
  mapOf(testTypes, readTestAnswerRecord),
);

/** The last result of each test that was ever finished. */
export const testStatus = stored<Partial<Record<TestType, TestStatus>>>(
  'userInfoBox',
  'testStatus',
  {},
  mapOf(testTypes, readTestStatus),
);

/** Every finished IQ test but those taken on the path. */
const testResultLogs = stored<readonly TestResult[]>(
  'userInfoBox',
  'test_result_logs',
  [],
  listOf(readTestResult),
);

export const answersOf = (test: TestType): Answers => testAnswers.value[test]?.answers ?? {};
export const hasStartedTestAnswers = (test: TestType): boolean => Object.keys(answersOf(test)).length > 0;

export function saveTestAnswers(entries: Entries, test: TestType, answers: Answers): void {
  entries.set(testAnswers, { ...entries.get(testAnswers), [test]: { answers } });
}

export function removeTestAnswers(entries: Entries, test: TestType): void {
  const { [test]: _, ...others } = entries.get(testAnswers);
  entries.set(testAnswers, others);
}

/** Points that a test has earned once stay, also when it is taken again without any. */
export function recordTestStatus(
  entries: Entries,
  test: TestType,
  { date, results }: { date: number; results: TestAnswerRecord },
): void {
  const all = entries.get(testStatus);
  const scoreReward = results.scoreReward ?? all[test]?.results?.scoreReward;
  entries.set(testStatus, { ...all, [test]: { date, results: { ...results, scoreReward } } });
}

export function addTestResultLog(entries: Entries, summary: IqTestSummary, date: number): void {
  const result: TestResult = {
    date,
    score: summary.iqScore,
    testNameEnum: iqTests[summary.iqTestTypeEnum],
    wrongAnsweredQuestionIds: summary.wrongAnswersList,
    correctAnswerCount: summary.correctAnswerCount,
    incorrectAnswerCount: summary.incorrectAnswerCount,
  };
  entries.set(testResultLogs, [...entries.get(testResultLogs), result]);
}

export const latestTestResult = (test: IqTest): TestResult | undefined =>
  testResultLogs.value.filter(({ testNameEnum }) => testNameEnum === test).sort((a, b) => b.date - a.date)[0];

/** All points that tests have earned. */
export const testRewards = computed(() =>
  Object.values(testStatus.value).reduce((sum, { results }) => sum + (results?.scoreReward ?? 0), 0),
);
