import { asCount, asText, oneOf } from '../base/read';
import { type TestType, testTypes } from '../config/names';
import { popUntil, push, type RouteArguments } from '../navigation/navigator';
import type { RoadmapBundleModel } from '../roadmap/model/bundle';
import { bundleEventName } from '../roadmap/model/bundleEvents';
import { roadmap } from '../roadmap/model/roadmap';
import { testOrder } from './catalogue';
import { type IqTestResultRecord, iqTestTypeFromTestName, type TestResult } from './model/records';

/** How a test was opened. */
export interface TestLaunch {
  readonly test: TestType;
  /** As events call it: "tests", "todayRecommended", "roadmapNavigation", "bundle" … */
  readonly source: string;
  readonly order: number | undefined;
  /** The points that it earns. */
  readonly reward: number | undefined;
  /** The stop of the path that asks a part of it. */
  readonly part: RoadmapBundleModel | undefined;
}

/** Nothing where the arguments name no test, or a part that the path no longer asks for. */
export function readTestLaunch(args: RouteArguments): TestLaunch | undefined {
  const test = oneOf(testTypes)(args.testName);
  if (!test) return undefined;
  const source = asText(args.source) ?? 'tests';
  const current = roadmap.current.peek();
  const part = source === 'bundle' && current?.testBundleType === test ? current : undefined;
  if (source === 'bundle' && !part) return undefined;
  return { test, source, order: asCount(args.order), reward: asCount(args.score) || undefined, part };
}

/** What events call it: a part of a test has its number. */
export const analyticsNameOf = ({ test, part }: Pick<TestLaunch, 'test' | 'part'>): string =>
  part ? bundleEventName(part) : test;

interface Details {
  source?: string;
  score?: number;
}

/** Opens a test by its introduction. */
export function openTestIntro(test: TestType, details: Details = {}): void {
  void push('/testIntro', { testName: test, order: testOrder(test), ...details });
}

export function startTest(args: RouteArguments): void {
  popUntil('/tabbar');
  void push('/test', args);
}

/** Shows what came of an IQ test once more. */
export function openIqResult(test: TestType, result: TestResult): void {
  const record: IqTestResultRecord = {
    testName: test,
    iqScore: result.score,
    correctAnswerCount: result.correctAnswerCount,
    incorrectAnswerCount: result.incorrectAnswerCount,
    wrongAnswersList: result.wrongAnsweredQuestionIds,
    iqTestTypeEnum: iqTestTypeFromTestName(test),
    source: 'testIntro',
  };
  void push('/iqTestResult', { ...record });
}

/** Goes on with the part of a test that the path has come to. */
export function startBundleTest({ testBundleType }: RoadmapBundleModel): void {
  startTest({ testName: testBundleType, source: 'bundle' });
}
