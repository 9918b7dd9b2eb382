import { signal } from '@preact/signals';
import { asBoolean } from '../base/read';
import { streakParamsV2 } from '../config/app';
import { stored } from '../data/store';

/** Whether the user wants to be reminded. Undefined until they were asked. */
export const reminderWish = stored<boolean | undefined>(
  'userInfoBox',
  'notificationPopUpAllowed',
  undefined,
  asBoolean,
);

const isWoken = signal(false);

/** Few browsers wake an app, and only one that was installed. The others don't even know the name. */
async function askBrowser(): Promise<void> {
  const { state } = await navigator.permissions.query({ name: 'periodic-background-sync' as PermissionName });
  isWoken.value = state === 'granted';
}
askBrowser().catch(() => {});

/** Follows like a signal. */
export const canRemind = (): boolean => isWoken.value && streakParamsV2.value.shouldSendStreakReminder;

/** Whether the gateway can send messages to this device, at any time. */
export const canReceive =
  Boolean(import.meta.env.VITE_PUSH_KEY) && 'PushManager' in globalThis && 'Notification' in globalThis;

/** Whether there is anything to allow. */
export const canNotify = (): boolean => canReceive || canRemind();

/** All the rest, for those who are asked or have said yes. */
export const loadNotifications = () => import('./parts');
