import { effect } from '@preact/signals';
import { dayOf, daysBetween, today } from '../base/clock';
import { asCount, listOf } from '../base/read';
import type { Scope } from '../base/scope';
import { createdAt } from '../data/firstStart';
import { change, storageState, stored } from '../data/store';
import { type EventName, logAnalyticsEvent } from './events';

/** On how many days after the first one the app was seen, as far as that was told. */
const toldDays = stored('userInfoBox', 'retention', [], listOf(asCount));

const eventsOfDays: Partial<Record<number, EventName[]>> = {
  0: ['first_open'],
  1: ['d1_retention'],
  2: ['d2_retention'],
  3: ['d3_retention'],
  7: ['retention', 'day_7_retention'],
  14: ['retention', 'day_14_retention'],
  30: ['retention', 'day_30_retention'],
};

/** Tells of the first day, and of each later one on which the user has come back. */
export function followRetention(scope: Scope): void {
  const noteDay = () => {
    // Only the store knows the first day. An app that nobody looks at isn't seen.
    if (storageState.value !== 'opening' && document.visibilityState === 'visible')
      void tellOnce(today.value);
  };
  scope.add(effect(noteDay));
  scope.listen(document, 'visibilitychange', noteDay);
}

async function tellOnce(date: string): Promise<void> {
  const firstOpen = Date.parse(createdAt.peek());
  const day = daysBetween(dayOf(firstOpen), date);
  if (!(day >= 0)) return;
  // It is kept before it is told: a start that breaks off must not tell it twice.
  const isNew = await change(entries => {
    const told = entries.get(toldDays);
    if (told.includes(day)) return false;
    entries.set(toldDays, [...told, day]);
    return true;
  });
  if (!isNew) return;
  for (const name of eventsOfDays[day] ?? ['retention']) {
    logAnalyticsEvent(name, name === 'retention' ? { day, first_open_time: firstOpen } : {});
  }
}
