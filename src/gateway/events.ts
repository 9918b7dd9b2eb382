import { appendMonitoringLogEntry } from '../monitoring/log';
import type { eventNames } from './eventNames';
import { type EventParams, type EventRecord, queueEvent } from './eventQueue';
import { isServerTimeKnown, serverAdjustedNow } from './serverTime';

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

/** What somebody answers in a test concerns nobody else. */
const answers = ['answer', 'is_correct'];

/** Notes what the user did. Never fails and never waits. Answers in tests are left out. Without a gateway
 * nobody would ever hear of it. */
export function logAnalyticsEvent(
  name: EventName,
  params: EventParams = {},
  details: EventDetails = {},
): void {
  if (!import.meta.env.VITE_GATEWAY_ADDRESS) return;
  const record: EventRecord = {
    name,
    page: details.page,
    result: details.result ?? 'success',
    duration: details.duration,
    group: details.group,
    params: Object.fromEntries(Object.entries(params).filter(([key]) => !answers.includes(key))),
    time: serverAdjustedNow(),
    hasDeviceTime: !isServerTimeKnown(),
  };
  appendMonitoringLogEntry({ kind: 'event', ...record });
  queueEvent(record);
}
