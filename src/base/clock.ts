import { signal } from '@preact/signals';
import type { Reader } from './read';
import type { Scope } from './scope';

/** The one source of the time. Tests set it; the testers' page shifts it. */
export const clock = {
  shift: 0,
  now: (): number => Date.now() + clock.shift,
};

/** A calendar day of the device's time zone, as "2026-12-30". */
export type Day = string;

export function dayOf(time = clock.now()): Day {
  const date = new Date(time);
  const two = (n: number) => String(n).padStart(2, '0');
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
}

const dayLength = 86_400_000;
/** A day's number. Counted at noon UTC, no clock change can add or take one. */
const numberOf = (day: Day): number => Math.floor(Date.parse(`${day}T12:00:00Z`) / dayLength);

export const addDays = (day: Day, count: number): Day =>
  new Date((numberOf(day) + count) * dayLength).toISOString().slice(0, 10);

/** From 0 for Monday to 6 for Sunday. The first of January 1970 was a Thursday. */
export const weekdayOf = (day: Day): number => (numberOf(day) + 3) % 7;

/** How many days `later` comes after `earlier`. */
export const daysBetween = (earlier: Day, later: Day): number => numberOf(later) - numberOf(earlier);

const dayForm = /^\d{4}-\d\d-\d\d$/;
export const asDay: Reader<Day> = value =>
  typeof value === 'string' && dayForm.test(value) && !Number.isNaN(numberOf(value)) ? value : undefined;

/** "2026-12-30" as 20261230, the form of keys in the store. */
export const dayNumber = (day: Day): number => Number(day.replaceAll('-', ''));

/** Today's date. Changes at midnight and when the app is seen again on another day. */
export const today = signal<Day>(dayOf());

const dayByUtc = (): number => Math.floor(clock.now() / dayLength);
/** The number of a day that begins for all users at the same moment. */
const sharedDay = signal(dayByUtc());

/** One after the other, each for a day. The next comes at midnight UTC. Follows like a signal. */
export const ofTheDay = <T>(items: readonly T[]): T | undefined => items[sharedDay.value % items.length];

/** Looks at the date at once: what happens just after midnight can't wait until it is noticed. */
export function checkDay(): Day {
  today.value = dayOf();
  sharedDay.value = dayByUtc();
  return today.peek();
}

export function watchDay(scope: Scope): void {
  checkDay();
  scope.every(30_000, checkDay);
  if (typeof document !== 'undefined') scope.listen(document, 'visibilitychange', checkDay);
}
