import { clock } from '../base/clock';
import { toHex } from '../base/hex';
import { asCount, isRecord } from '../base/read';
import { stored } from '../data/store';
import { testersDigest } from '../data/testersDigest';

/** The build knows no more of its code than this: the SHA-256 in hexadecimal digits. */
const wantedDigest = () => import.meta.env.VITE_TESTERS_CODE?.trim().toLowerCase();

/** Whoever guesses waits twice as long each time, also after a reload. */
const waits = stored('platformBox', 'testersWait', { wrongTries: 0, until: 0 }, value =>
  isRecord(value)
    ? { wrongTries: asCount(value.wrongTries) ?? 0, until: asCount(value.until) ?? 0 }
    : undefined,
);
const longestWait = 3600;
const waitAfter = (wrongTries: number): number => Math.min(longestWait, 2 ** wrongTries);

/** Seconds until the next try counts. A clock that was set back makes them no more than they were. */
export function secondsToWait(): number {
  const { wrongTries, until } = waits.value;
  const left = Math.ceil((until - clock.now()) / 1000);
  return Math.min(Math.max(0, left), waitAfter(wrongTries));
}

/** Remembers on this device that the code was right, but not the code. */
export async function tryCode(code: string): Promise<boolean> {
  if (secondsToWait() > 0 || !canCheck()) return false;
  const digest = await digestOf(code);
  const isRight = opensRoom(digest);
  if (isRight) testersDigest.set(digest);
  waits.update(({ wrongTries }) =>
    isRight
      ? { wrongTries: 0, until: 0 }
      : { wrongTries: wrongTries + 1, until: clock.now() + waitAfter(wrongTries + 1) * 1000 },
  );
  return isRight;
}

/** Browsers reckon a digest only for pages that nobody can have changed on their way. */
export const canCheck = (): boolean => crypto.subtle !== undefined;

/** A newer build may have another code: who knows only the old one is out. */
export function forgetOldCode(): void {
  if (!opensRoom(testersDigest.peek())) testersDigest.set('');
}

export const opensRoom = (digest: string): boolean =>
  import.meta.env.DEV || (digest !== '' && digest === wantedDigest());

async function digestOf(code: string): Promise<string> {
  const digest = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(code));
  return toHex(new Uint8Array(digest));
}
