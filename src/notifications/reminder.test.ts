import { expect, it } from 'vitest';
import { addDays, type Day } from '../base/clock';
import { isReminderDue } from './evening';
import { nextReminder } from './nextReminder';

const today = '2027-05-12';
const daysUntil = (last: Day, count: number) =>
  Array.from({ length: count }, (_, i) => addDays(last, i + 1 - count));
const yesterday = addDays(today, -1);

it.each<[string, Day[], object | undefined]>([
  ['nobody has played yet', [], undefined],
  ['yesterday was played', daysUntil(yesterday, 2), { day: today, length: 2 }],
  ['today is played too', daysUntil(today, 3), { day: '2027-05-13', length: 3 }],
  ['a freeze has bridged a day', ['2027-05-09', yesterday], { day: today, length: 3 }],
  ['a clock set ahead has left a day behind', [yesterday, '2027-06-01'], { day: today, length: 1 }],
  ['a freeze has saved the streak this very night', ['2027-05-10'], { day: today, length: 2 }],
  ['the streak is over', daysUntil('2027-05-01', 5), undefined],
])('where %s, the next reminder is for the day after the last one of the streak', (_, played, next) => {
  const frozen = played.includes('2027-05-09') ? ['2027-05-10'] : [];
  const reminder = nextReminder(today, { played, frozen, goal: undefined });
  expect(reminder).toEqual(next && { ...next, isGoalNext: false });
});

it.each([
  [5, false],
  [6, true],
  [7, false],
])('after %i days of 7 the trophy is the next thing: %s', (length, isGoalNext) => {
  const played = daysUntil(yesterday, length);
  const goal = { days: 7, badge: 'bronze', start: played[0]! } as const;
  expect(nextReminder(today, { played, frozen: [], goal })).toMatchObject({ isGoalNext });
});

it.each([
  ['2027-05-12T16:59', false],
  ['2027-05-12T17:00', true],
  ['2027-05-12T21:59', true],
  ['2027-05-12T22:00', false],
  ['2027-05-11T19:00', false],
  ['2027-05-13T19:00', false],
])('a line for the 12th is due at %s: %s, and never twice', (time, isDue) => {
  const [date, now] = ['Wed May 12 2027', Date.parse(time)];
  expect(isReminderDue(date, 'Tue May 11 2027', now)).toBe(isDue);
  expect(isReminderDue(date, date, now)).toBe(false);
});
