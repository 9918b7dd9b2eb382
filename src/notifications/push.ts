import { userId } from '../data/firstStart';
import { ask } from '../gateway/client';
import { logAnalyticsEvent } from '../gateway/events';
import { deviceToken } from '../gateway/userRecord';

const sender = () => ({ app_id: import.meta.env.VITE_GATEWAY_APP_ID, user_id: userId.peek() });

/** Lets the gateway send messages to this device, or no more. Who has forbidden them outside the app wants none. */
export async function setSubscribed(worker: ServiceWorkerRegistration, isWanted: boolean): Promise<void> {
  const { pushManager } = worker;
  if (!isWanted || Notification.permission !== 'granted') {
    await (await pushManager.getSubscription())?.unsubscribe();
    deviceToken.set('');
    return;
  }
  const applicationServerKey = import.meta.env.VITE_PUSH_KEY;
  const subscription = await pushManager.subscribe({ userVisibleOnly: true, applicationServerKey });
  deviceToken.set(JSON.stringify(subscription));
}

/** Tells that a message of the gateway was tapped. `data` is what came with it. */
export function reportClick(data: Readonly<Record<string, unknown>>, handler: string): void {
  const { 'config-message-id': push_id, ab_type } = data as Partial<Record<string, string>>;
  const entries = Object.entries(data).map(([key, value]) => `${key}: ${value}`);
  const details = { handler, data: `{${entries.join(', ')}}`, event_source: 'lumora_sdk' };
  logAnalyticsEvent('notification_clicked', { push_id, ab_type, ...details, lumora_service: 'event' });
  if (!push_id) return;
  const body = { push_id, ab_type, ...sender() };
  void ask({ path: '/notification/click', signedPath: '/notification/click/android', body }).then(
    ({ isTaken }) =>
      logAnalyticsEvent('lumora_notification_click_response', {}, { result: isTaken ? '1' : '0' }),
  );
}
