import { type EventDetails, type EventName, type EventParams, logAnalyticsEvent } from '../gateway/events';
import type { Losses, Streak } from './model/rules';
import { streak } from './model/streak';

const paramsOf = ({ length, goal }: Streak): EventParams => ({ streak: length, goal: goal?.days });

/** An event that tells the streak and its goal. */
export function logStreakEvent(name: EventName, params: EventParams = {}, details: EventDetails = {}): void {
  logAnalyticsEvent(name, { ...paramsOf(streak.peek()), ...params }, details);
}

export function logLosses({ streakLost, freezeUsed }: Losses): void {
  if (streakLost) logAnalyticsEvent('streak_lost', paramsOf(streakLost));
  if (freezeUsed) logAnalyticsEvent('freeze_used', paramsOf(freezeUsed));
}
