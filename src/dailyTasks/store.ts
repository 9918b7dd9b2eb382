import { type Day, dayNumber } from '../base/clock';
import { asCount, asNumber, asText, isRecord, listOf, oneOf, type Reader } from '../base/read';
import { type DailyTaskKind, dailyTaskKinds } from '../config/features';
import { type Read, stored } from '../data/store';
import type { DailyTask } from './generate';

const asTask: Reader<DailyTask> = value => {
  if (!isRecord(value)) return undefined;
  const type = oneOf<DailyTaskKind>(dailyTaskKinds)(value.type);
  if (!type) return undefined;
  return {
    id: asText(value.id) ?? '',
    type,
    status: value.status === 'claimed' ? 'claimed' : 'none',
    dayIndex: asCount(value.dayIndex) ?? 1,
    rewardAmount: asCount(value.rewardAmount) ?? 0,
    targetProgress: asCount(value.targetProgress) ?? 1,
    targetDuration: asCount(value.targetDuration),
    targetLevelCount: asCount(value.targetLevelCount),
    targetScore: asCount(value.targetScore),
  };
};

const byDay =
  <T>(item: Reader<T>): Reader<Readonly<Record<string, T>>> =>
  value =>
    isRecord(value)
      ? Object.fromEntries(
          Object.entries(value).flatMap(([day, raw]) => {
            const read = item(raw);
            return read === undefined ? [] : [[day, read]];
          }),
        )
      : undefined;

/** Enough for a date that comes again, on a flight or with a clock set right: it finds its own, paid or not. */
const daysKept = 14;

/** The days with a new value for one of them, and without the oldest ones. */
export const withDay = <T>(
  days: Readonly<Record<string, T>>,
  day: string | number,
  value: T,
): Readonly<Record<string, T>> => ({
  ...Object.fromEntries(Object.entries(days).slice(-daysKept)),
  [day]: value,
});

/** The tasks of each day, by its number. */
export const dailyTasks = stored<Readonly<Record<string, readonly DailyTask[]>>>(
  'dailyTaskBox',
  'dailyTasksKey',
  {},
  byDay(listOf(asTask)),
);

/** All that claimed tasks have brought. */
export const dailyTaskScore = stored('dailyTaskBox', 'dailyTaskScoreKey', 0, asCount);

/** Seconds that the app was looked at, by day. */
export const playedSeconds = stored<Readonly<Record<Day, number>>>(
  'dailyTaskBox',
  'playedSeconds',
  {},
  byDay(asNumber),
);

/** The day on which the tasks were last looked at. */
export const openedOn = stored('dailyTaskBox', 'dailyTaskOpenedDateKey', '', asText);

export const tasksOf = (read: Read, day: Day): readonly DailyTask[] => read(dailyTasks)[dayNumber(day)] ?? [];

export const claimedRewards = (read: Read, day: Day): number =>
  tasksOf(read, day).reduce(
    (sum, { status, rewardAmount }) => sum + (status === 'claimed' ? rewardAmount : 0),
    0,
  );
