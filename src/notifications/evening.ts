/* Read by the worker too: what this file imports would come along into it. */

export const reminderTag = 'streak_reminder';

/** Where the app leaves the next reminder for its worker, and the worker the date of the last one. */
export const reminderCache = 'reminder';

/** What is said on the evening of a day, unless that day's games are played by then. */
export interface Reminder extends NotificationOptions {
  readonly title: string;
  /** As `toDateString` writes it. */
  readonly date: string;
}

/** The hour from which the worker may speak. */
export const eveningStart = 17;

/** Whether the evening has come, wherever the device is by now, and nothing was said in it yet. */
export function isReminderDue(date: string, lastDate: string | undefined, time: number): boolean {
  const now = new Date(time);
  const hour = now.getHours();
  return now.toDateString() === date && date !== lastDate && hour >= eveningStart && hour < 22;
}
