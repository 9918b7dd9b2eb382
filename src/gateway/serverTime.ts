import { clock } from '../base/clock';
import { asNumber } from '../base/read';
import { stored } from '../data/store';

const offset = stored<number | undefined>('platformBox', 'lumora_ntp_offset', undefined, asNumber);

/** How far the device's clock is behind the gateway's, in ms. */
export const clockOffset = (): number => offset.peek() ?? 0;
/** Before its first answer nobody can tell whether the device's clock is right. */
export const isServerTimeKnown = (): boolean => offset.peek() !== undefined;

/** For events: the gateway can compare them, also when the device's clock is set wrong. */
export const serverAdjustedNow = (): number => clock.now() + clockOffset();

/** No gateway lives outside of these. */
const [earliest, latest] = [Date.UTC(2020, 0), Date.UTC(2100, 0)];

/** Takes the time from an answer of the gateway. What somebody else has put in between isn't JSON, and tells nothing. */
export function readServerTime({ headers }: Response, askedAt: number): void {
  const time = Date.parse(headers.get('date') ?? '');
  const isFromGateway = headers.get('content-type')?.includes('json');
  if (!isFromGateway || !(time > earliest && time < latest)) return;
  // The header tells whole seconds: it was half of one later, on average.
  const found = Math.round(time + 500 - (askedAt + clock.now()) / 2);
  // What differs by no more than that is no news, and would turn the order of events round.
  if (!isServerTimeKnown() || Math.abs(found - clockOffset()) > 1000) offset.set(found);
}
