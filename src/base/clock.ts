import { signal } from '@preact/signals';
import type { Scope } from './scope';

/** The one source of the time, so that tests can set it. */
export const clock = { now: (): number => Date.now() };

/** A calendar day of the device's time zone, as "2026-12-30". */
export type Day = string;

export function dayOf(time = clock.now()): Day {
  const date = new Date(time);
  const two = (n: number) => String(n).padStart(2, '0');
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
}

/** Today's date. Changes at midnight and when the app is seen again on another day. */
export const today = signal<Day>(dayOf());

export function watchDay(scope: Scope): void {
  const check = () => {
    today.value = dayOf();
  };
  check();
  scope.every(30_000, check);
  if (typeof document !== 'undefined') scope.listen(document, 'visibilitychange', check);
}
