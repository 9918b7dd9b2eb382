import { addDays, type Day, today, weekdayOf } from '../base/clock';
import { formatDay } from '../data/texts';
import { Lantern } from './art/Lantern';
import { streakRecord } from './streak';
import css from './Week.module.css';

/** This week's days, from Monday on. */
export function daysOfWeek(day: Day): Day[] {
  const monday = addDays(day, -weekdayOf(day));
  return Array.from({ length: 7 }, (_, i) => addDays(monday, i));
}

/** A string of lanterns, one for each day of the week. Those of played days are lit. */
export function Week() {
  const { played } = streakRecord.value;
  return (
    <ol class={css.week}>
      {daysOfWeek(today.value).map((day, i) => {
        const isLit = played.includes(day);
        return (
          <li
            key={day}
            class={css.day}
            data-lit={isLit || undefined}
            aria-current={day === today.value && 'date'}
          >
            <Lantern isLit={isLit} isToday={day === today.value} />
            <span data-testid={`xDayStreakDayLabel${i}`}>{weekdayName(day)}</span>
          </li>
        );
      })}
    </ol>
  );
}

/** Some languages have no short names, only long and single letters. */
export function weekdayName(day: Day): string {
  const name = formatDay(day, { weekday: 'short' });
  return name.length > 4 ? formatDay(day, { weekday: 'narrow' }) : name;
}
