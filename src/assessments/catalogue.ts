import type { TestType } from '../config/names';
import { type EventName, type EventParams, logAnalyticsEvent } from '../gateway/events';

export interface TestFacts {
  readonly questions: number;
  /** The minutes that it takes. */
  readonly duration: string;
}

/** What is known of a test without fetching it, in the order in which events number them. */
export const testCatalogInfo = {
  childhoodTrauma: { questions: 16, duration: '6-8' },
  iq: { questions: 25, duration: '8-12' },
  femaleArcheTypes: { questions: 25, duration: '10-12' },
  maleArcheTypes: { questions: 20, duration: '5-7' },
  spiritAnimalArcheTypes: { questions: 25, duration: '6-8' },
  adhd: { questions: 18, duration: '5-7' },
  dominantBrain: { questions: 16, duration: '3-5' },
  anxietyLevel: { questions: 16, duration: '5-7' },
  darkTriad: { questions: 20, duration: '6-8' },
  lightTriad: { questions: 18, duration: '5-7' },
  fearTraumaCoping: { questions: 20, duration: '6-8' },
  anxietyTypes: { questions: 20, duration: '6-8' },
  collectivisticIndividualistic: { questions: 16, duration: '5-7' },
  eq: { questions: 16, duration: '12-15' },
  numericalIq: { questions: 25, duration: '10-12' },
  basicIq: { questions: 25, duration: '8-12' },
  advancedIq: { questions: 25, duration: '15-18' },
  visualIq: { questions: 25, duration: '10-12' },
  intelligenceTypes: { questions: 30, duration: '6-8' },
  burnout: { questions: 16, duration: '5-7' },
  imposterSyndrome: { questions: 16, duration: '5-7' },
  loveLanguages: { questions: 25, duration: '5-7' },
  personalityFactors: { questions: 30, duration: '12-15' },
  adhdTypes: { questions: 20, duration: '5-7' },
  jungianArcheTypes: { questions: 30, duration: '12-15' },
  procrastination: { questions: 16, duration: '5-7' },
  thinkingStyles: { questions: 20, duration: '5-7' },
  attachmentStyles: { questions: 20, duration: '5-7' },
} as const satisfies Record<TestType, TestFacts>;

export const testOrder = (test: TestType): number => Object.keys(testCatalogInfo).indexOf(test);

/** Whoever opens one of them may have a reason that is nobody else's business. */
const healthTests: readonly TestType[] = [
  'adhd',
  'adhdTypes',
  'anxietyLevel',
  'anxietyTypes',
  'burnout',
  'childhoodTrauma',
  'fearTraumaCoping',
];

export const isAboutHealth = (test: TestType): boolean => healthTests.includes(test);

/**
 * What an event may tell of a test: nothing else of one about health, since the day or the place that it was opened from
 * would name it.
 */
export const discreetly = (test: TestType, told: EventParams): EventParams =>
  isAboutHealth(test) ? { test: 'health' } : told;

/** For a test that a day or a place of the path offers to all: there the event alone would name it. */
export function logOfferedTest(name: EventName, test: TestType, more: EventParams = {}): void {
  if (!isAboutHealth(test)) logAnalyticsEvent(name, { test, ...more });
}
