import type { BrowserContext } from '@playwright/test';

/** A moment of May 2027: by itself of a Wednesday, the 12th. */
export const at = (hour: number, day = 12): number => new Date(2027, 4, day, hour).getTime();

/** When all tests, journeys and pictures begin, whatever the date is. */
export const start = at(10);

/** Moves the date. Timers and animations go on as they are. */
export function shiftDate(by: number): void {
  const { now } = Date;
  Date.now = () => now() + by;
}

export const beginAtStart = (context: BrowserContext) => context.addInitScript(shiftDate, start - Date.now());
