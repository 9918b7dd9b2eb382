import type { eventNames } from './eventNames';
import { type EventParams, type EventRecord, queueEvent } from './eventQueue';
import { serverAdjustedNow } from './serverTime';

export type EventName = (typeof eventNames)[keyof typeof eventNames][number];
export type { EventParams };

export interface EventDetails {
  /** "success" unless said otherwise. */
  result?: string;
  /** Milliseconds that the reported step took. */
  duration?: number;
  group?: string;
  /** Where the event's own page isn't the one it happened on. */
  page?: string;
}

/** Notes what the user did. Never fails and never waits. Answers to self-tests are left out. */
export function logAnalyticsEvent(
  name: EventName,
  params: EventParams = {},
  details: EventDetails = {},
): void {
  const record: EventRecord = {
    name,
    page: details.page,
    result: details.result ?? 'success',
    duration: details.duration,
    group: details.group,
    params: Object.fromEntries(Object.entries(params).filter(([key]) => !isPrivate(key, params))),
    time: serverAdjustedNow(),
  };
  queueEvent(record);
}

function isPrivate(key: string, params: EventParams): boolean {
  if (key === 'answer' || key === 'is_correct') return true;
  return params.onboarding_type === 'adhd' && key.startsWith('surveyOption');
}
