import { signal } from '@preact/signals';
import { daysBetween, ofTheDay, today } from '../../base/clock';
import { createRandom, seedOf } from '../../base/random';
import { testCategoryParams, testOfTheDaysOrder } from '../../config/catalogue';
import { type TestType, testTypes } from '../../config/names';
import { userId } from '../../data/firstStart';
import { recordBadgeSeen } from '../../device/badges';
import { logAnalyticsEvent } from '../../gateway/events';
import { discreetly, logOfferedTest, testOrder } from '../catalogue';
import { openTestIntro } from '../launch';

const testCategories = [
  'popular',
  'personality',
  'cognitiveSkills',
  'archetypes',
  'emotionalHealth',
  'behaviourPatterns',
  'iqTest',
  'mentalHealth',
] as const;
export type TestCategory = (typeof testCategories)[number];

export interface TestSection {
  readonly category: TestCategory;
  readonly tests: readonly TestType[];
}

const isKnown = (name: string): name is TestCategory => testCategories.some(category => category === name);

/** The categories in the configured order. A test may stand in several; the first one names it. */
export const testSections = (): TestSection[] =>
  Object.entries(testCategoryParams.value).flatMap(([category, tests]) =>
    isKnown(category) ? [{ category, tests }] : [],
  );

const selected = signal<TestCategory | undefined>(undefined);

/** The one category that the user wants to see, as long as it is there. */
export const activeTestCategory = (): TestCategory | undefined =>
  testSections().find(({ category }) => category === selected.value)?.category;

export function showTestCategory(category: TestCategory): void {
  selected.value = category;
}

/** A second tap on the same category shows all again. */
export function selectTestCategory(category: TestCategory | undefined): void {
  if (category) logAnalyticsEvent('click_category_filter', { category }, { page: 'tests' });
  selected.value = category === selected.peek() ? undefined : category;
}

/** `source` says where on the today screen it was suggested, if it was. */
export function openCatalogTest(test: TestType, source?: 'todayRecommended' | 'todayFirstRecommended'): void {
  const told = { test, order: String(testOrder(test)), source: source ?? 'tests' };
  logAnalyticsEvent('click_test', discreetly(test, told));
  openTestIntro(test, source && { source });
}

export const suggestedTest = (): TestType | undefined => ofTheDay(testOfTheDaysOrder.value);

/** What the today screen suggests: each test once before any comes again, in an order of the user's own. */
export function todayTest(): TestType {
  const tests = createRandom(seedOf('tests', userId.value)).shuffle(testTypes);
  return tests[daysBetween('1970-01-01', today.value) % tests.length]!;
}

export function openSuggestedTest(test: TestType): void {
  openTestIntro(test);
  logOfferedTest('click_featured_test', test);
  recordBadgeSeen('todayTestsBanner');
}
