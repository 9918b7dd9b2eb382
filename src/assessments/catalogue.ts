import type { TestType } from '../config/names';
import { type EventName, type EventParams, logAnalyticsEvent } from '../gateway/events';

export interface TestFacts {
  readonly questions: number;
  /** The minutes that it takes. */
  readonly duration: string;
  /** Whoever opens it may have a reason that is nobody else's business. */
  readonly isAboutHealth?: boolean;
}

/** What is known of a test without fetching it, in the order in which events number them. */
export const testCatalogInfo: Readonly<Record<TestType, TestFacts>> = {
  childhoodTrauma: { questions: 16, duration: '6-8', isAboutHealth: true },
  iq: { questions: 25, duration: '8-12' },
  femaleArcheTypes: { questions: 25, duration: '10-12' },
  maleArcheTypes: { questions: 20, duration: '5-7' },
  spiritAnimalArcheTypes: { questions: 25, duration: '6-8' },
  adhd: { questions: 18, duration: '5-7', isAboutHealth: true },
  dominantBrain: { questions: 16, duration: '3-5' },
  anxietyLevel: { questions: 16, duration: '5-7', isAboutHealth: true },
  darkTriad: { questions: 20, duration: '6-8' },
  lightTriad: { questions: 18, duration: '5-7' },
  fearTraumaCoping: { questions: 20, duration: '6-8', isAboutHealth: true },
  anxietyTypes: { questions: 20, duration: '6-8', isAboutHealth: true },
  collectivisticIndividualistic: { questions: 16, duration: '5-7' },
  eq: { questions: 16, duration: '12-15' },
  numericalIq: { questions: 25, duration: '10-12' },
  basicIq: { questions: 25, duration: '8-12' },
  advancedIq: { questions: 25, duration: '15-18' },
  visualIq: { questions: 25, duration: '10-12' },
  intelligenceTypes: { questions: 30, duration: '6-8' },
  burnout: { questions: 16, duration: '5-7', isAboutHealth: true },
  imposterSyndrome: { questions: 16, duration: '5-7' },
  loveLanguages: { questions: 25, duration: '5-7' },
  personalityFactors: { questions: 30, duration: '12-15' },
  adhdTypes: { questions: 20, duration: '5-7', isAboutHealth: true },
  jungianArcheTypes: { questions: 30, duration: '12-15' },
  procrastination: { questions: 16, duration: '5-7' },
  thinkingStyles: { questions: 20, duration: '5-7' },
  attachmentStyles: { questions: 20, duration: '5-7' },
};

export const testOrder = (test: TestType): number => Object.keys(testCatalogInfo).indexOf(test);

export const isAboutHealth = (test: TestType): boolean => testCatalogInfo[test].isAboutHealth ?? false;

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
