import { effect } from '@preact/signals';
import { clock } from '../base/clock';
import { asNumber, asText, isRecord } from '../base/read';
import type { Scope } from '../base/scope';
import { userId } from '../data/firstStart';
import { stored } from '../data/store';
import { userLanguage } from '../data/texts';
import { askPatiently } from './client';
import { userTrackerName } from './link';

/** By which the gateway can send messages to this device; empty unless it may. */
export const deviceToken = stored('platformBox', 'lumora_notification_token', '', asText);

/** All that the gateway may know of a user. Nothing is added that somebody has said or achieved. */
const userRecord = () => ({
  app_id: import.meta.env.VITE_GATEWAY_APP_ID,
  user_id: userId.value,
  version: __APP_VERSION__,
  vendor_id: userId.value,
  language: [userLanguage()],
  properties: { app_referrer: matchMedia('(display-mode: standalone)').matches ? 'installed' : 'browser' },
  device_region: deviceRegion(),
  // More than that the browser says by itself, in each request.
  operating_system: 'web',
  time_zone_offset_seconds: -60 * new Date(clock.now()).getTimezoneOffset(),
  device_token: deviceToken.value,
  tracker_name: userTrackerName(),
});

/** `Intl` knows which countries have another code today. */
export const deviceRegion = (): string => new Intl.Locale(navigator.language).region ?? 'US';

const repeatTime = 10 * 60_000;

/** What the gateway was told last, as text. */
const lastTold = stored('platformBox', 'lumora_last_user_request_body', { text: '', time: 0 }, value => {
  const [text, time] = isRecord(value) ? [asText(value.text), asNumber(value.time)] : [];
  return text !== undefined && time !== undefined ? { text, time } : undefined;
});

/**
 * Tells the gateway who is here, at the start and when something of it changes. `onChange` is called once it knows of a
 * change: what it says to this user may be another now.
 */
export function followUserRecord(scope: Scope, onChange = () => {}): void {
  const textNow = () => JSON.stringify(userRecord());
  /** What the gateway was told last, or else is told first. */
  let known = textNow();
  let isTelling = false;
  const tell = async () => {
    if (isTelling) return;
    isTelling = true;
    // It may change while it is on its way.
    while (isNews(textNow())) {
      let text = textNow();
      const source = text === known ? 'lumora_init' : 'user_changed';
      const answer = await askPatiently(scope, 'user_data', source, () => {
        const body = userRecord();
        text = JSON.stringify(body);
        return { path: '/user/android', body };
      });
      if (!answer.isTaken) break;
      lastTold.set({ text, time: clock.now() });
      if (text !== known) onChange();
      known = text;
    }
    isTelling = false;
  };
  scope.add(
    effect(() => {
      userRecord();
      void tell();
    }),
  );
}

function isNews(text: string): boolean {
  const last = lastTold.peek();
  return text !== last.text || Math.abs(clock.now() - last.time) >= repeatTime;
}
