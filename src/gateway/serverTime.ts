import { clock } from '../base/clock';
import { asNumber } from '../base/read';
import { stored } from '../data/store';

/** How far the device's clock is behind the gateway's, in ms. */
const clockOffset = stored('platformBox', 'lumora_ntp_offset', 0, asNumber);

/** For events: the gateway can compare them, also when the device's clock is set wrong. */
export const serverAdjustedNow = (): number => clock.now() + clockOffset.peek();

/** Takes the time from an answer. One that doesn't tell it leaves what is known. */
export function readServerTime(answer: Response, askedAt: number): void {
  const time = Date.parse(answer.headers.get('date') ?? '');
  if (Number.isNaN(time)) return;
  // The header tells whole seconds: it was half of one later, on average.
  clockOffset.set(Math.round(time + 500 - (askedAt + clock.now()) / 2));
}
