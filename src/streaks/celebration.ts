import { type Day, daysBetween } from '../base/clock';
import type { TextKey } from '../data/texts';
import type { Streak } from './model/rules';

/** For any day. One after the other, so that none comes twice within a week. */
const everyDay = [
  'xDayStreakScreenSubtitle2',
  'xDayStreakLineWish',
  'xDayStreakLineCake',
  'xDayStreakLineLantern',
  'xDayStreakLineWax',
  'xDayStreakLineBonus',
  'xDayStreakLineLittle',
  'xDayStreakLineBreak',
] as const;

/** What is said under the candles: something about this very day, where there is something. */
export function celebrationLine(day: Day, { length, goal }: Streak, daysPlayed: number): TextKey {
  // Who begins again has heard how long streaks begin.
  if (daysPlayed === 1) return 'xDayStreakLineFirst';
  if (goal && length === goal.days - 1) return 'xDayStreakLineGoalEve';
  if (length % 365 === 0) return 'xDayStreakLineYear';
  if (length % 100 === 0) return 'xDayStreakLineHundred';
  if (goal && length * 2 === goal.days) return 'xDayStreakLineHalfway';
  return everyDay[daysBetween('1970-01-01', day) % everyDay.length]!;
}
