import { computed } from '@preact/signals';
import { asDay, type Day, dayOf, daysBetween, today } from '../../base/clock';
import { asCount, asNumber, asText, countUpTo, listOf, type Reader } from '../../base/read';
import { type Entries, live, type Read, stored, within } from '../../data/store';
import {
  isGoalReached,
  type Losses,
  longestGoal,
  lossesSince,
  type StreakGoal,
  type StreakRecord,
  streakGoalBadges,
  streakOn,
  withDayPlayed,
} from './rules';

/** A day, or a moment of it in milliseconds. */
const asStreakDay: Reader<Day> = value => {
  const moment = asNumber(value);
  return asDay(moment === undefined ? value : dayOf(moment));
};
const days = (key: string) => stored<Day[]>('streakBox', key, [], listOf(asStreakDay));

const streakDates = days('streakDates');
const freezedStreakDates = days('freezedStreakDates');
const streakGoal = stored('streakBox', 'streakGoal', 0, countUpTo(longestGoal));
const selectedGoalOption = stored('streakBox', 'selectedGoalOption', 0, asCount);
const streakGoalDate = stored('streakBox', 'streakGoalDate', '', asText);

export function streakRecordIn(read: Read): StreakRecord {
  const [length, start] = [read(streakGoal), asDay(read(streakGoalDate))];
  const badge = streakGoalBadges[read(selectedGoalOption)] ?? 'gold';
  return {
    played: read(streakDates),
    frozen: read(freezedStreakDates),
    goal: length > 0 && start ? { days: length, badge, start } : undefined,
  };
}

export function keepRecord(entries: Entries, { played, frozen, goal }: StreakRecord): void {
  entries.set(streakDates, [...played]);
  entries.set(freezedStreakDates, [...frozen]);
  keepGoal(entries, goal);
}

export function keepGoal(entries: Entries, goal: StreakGoal | undefined): void {
  entries.set(streakGoal, goal?.days ?? 0);
  entries.set(selectedGoalOption, goal ? streakGoalBadges.indexOf(goal.badge) : 0);
  entries.set(streakGoalDate, goal?.start ?? '');
}

/** The day whose celebration is still to come. */
export const xDayStreakPending = stored('streakBox', 'xDayStreakPending', '', asText);
/** One of another day is over. */
export const isDayToCelebrate = computed(() => xDayStreakPending.value === today.value);

export const isDayPlayed = (read: Read, day: Day): boolean => read(streakDates).includes(day);

/** Adds a day whose games are all played, which is then celebrated at home. */
export function addDayPlayed(entries: Entries, day: Day): void {
  keepRecord(entries, withDayPlayed(day, streakRecordIn(within(entries))));
  entries.set(xDayStreakPending, day);
}

/** The last day that losses were looked for. */
const lossesSeenOn = stored('streakBox', 'lossesSeenOn', undefined, asDay);

/** What was lost since the last look, each thing once. The streak itself doesn't change by it. */
export function noteLosses(entries: Entries, { day }: { day: Day }): Losses {
  const record = streakRecordIn(within(entries));
  const seen = entries.get(lossesSeenOn) ?? record.played.at(-1) ?? day;
  // On a flight yesterday comes again. After it there is nothing new to tell.
  if (daysBetween(day, seen) === 1) return {};
  entries.set(lossesSeenOn, day);
  return seen < day ? lossesSince(seen, day, record) : {};
}

/** All days ever played and frozen, for the calendar. */
export const streakRecord = computed(() => streakRecordIn(live));

/** The streak as it stands today. */
export const streak = computed(() => streakOn(today.value, streakRecord.value));

/** A day on which a goal was reached. Its trophy is handed over also when the user comes back later. */
export const trophyDay = computed((): Day | undefined => {
  const day = asDay(xDayStreakPending.value);
  return day && day <= today.value && isGoalReached(streakOn(day, streakRecord.value)) ? day : undefined;
});
