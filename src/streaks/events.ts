import { type EventDetails, type EventName, type EventParams, logAnalyticsEvent } from '../gateway/events';
import { streak } from './model/streak';

/** An event that tells the streak and its goal. */
export function logStreakEvent(name: EventName, params: EventParams = {}, details: EventDetails = {}): void {
  const { length, goal } = streak.peek();
  logAnalyticsEvent(name, { streak: length, goal: goal?.days, ...params }, details);
}
