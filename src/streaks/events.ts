import { effect, untracked } from '@preact/signals';
import type { Day } from '../base/clock';
import { type EventDetails, type EventName, type EventParams, logAnalyticsEvent } from '../gateway/events';
import { type Losses, type Streak, streakOn } from './model/rules';
import { isDayToCelebrate, streak, streakRecord } from './model/streak';

const paramsOf = ({ length, goal }: Streak): EventParams => ({ streak: length, goal: goal?.days });

/** The same as text, which two of the events ask for. */
const textsOf = ({ length, goal }: Streak): EventParams => ({
  streak: String(length),
  goal: goal && String(goal.days),
});

/** An event that tells the streak and its goal. */
export function logStreakEvent(name: EventName, params: EventParams = {}, details: EventDetails = {}): void {
  logAnalyticsEvent(name, { ...paramsOf(streak.peek()), ...params }, details);
}

export const logStreakPageView = (): void => logAnalyticsEvent('view_streak_page', textsOf(streak.peek()));

export function logLosses({ streakLost, freezeUsed }: Losses): void {
  if (streakLost) logAnalyticsEvent('streak_lost', paramsOf(streakLost));
  if (freezeUsed) logAnalyticsEvent('freeze_used', paramsOf(freezeUsed));
}

/** Notes each day as it is completed: its celebration may wait until it is over, and then never comes. */
export function followDayPlayed(): void {
  let isNoted = isDayToCelebrate.peek();
  effect(() => {
    const isDone = isDayToCelebrate.value;
    // Another tab that learns of it has nothing to add.
    if (isDone && !isNoted && !document.hidden) {
      untracked(() => logStreakEvent('streak_completed', { source: 'today' }));
    }
    isNoted = isDone;
  });
}

/** The trophy may be handed over after the day that has won it. */
export function logGoalReached(day: Day): void {
  logAnalyticsEvent('streak_goal_completed', textsOf(streakOn(day, streakRecord.peek())));
}
