import { addDays, type Day } from '../base/clock';
import { type StreakRecord, streakOn } from '../streaks/model/rules';

/** The day after the last one played, and the streak as it stands then. */
export function nextReminder(today: Day, record: StreakRecord) {
  const last = record.played.findLast(day => day <= today);
  if (!last) return undefined;
  const day = addDays(last, 1);
  const { length, goal } = streakOn(day, record);
  return { day, length, isGoalNext: goal?.days === length + 1 };
}
