import { userId } from '../data/firstStart';
import { ask } from '../gateway/client';
import { type EventName, logAnalyticsEvent } from '../gateway/events';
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

type MessageData = Readonly<Record<string, unknown>>;

/** `data` is what came with a message of the gateway. */
function logMessage(name: EventName, data: MessageData, handler: string): void {
  const { 'config-message-id': push_id, ab_type } = data as Partial<Record<string, string>>;
  const entries = Object.entries(data).map(([key, value]) => `${key}: ${value}`);
  const details = { handler, data: `{${entries.join(', ')}}`, event_source: 'lumora_sdk' };
  logAnalyticsEvent(name, { push_id, ab_type, ...details, lumora_service: 'event' });
}

/** Tells that one came while the app was in view. */
export const reportReceived = (data: MessageData): void =>
  logMessage('notification_received', data, 'onMessage');

/** Tells that one was tapped. */
export function reportClick(data: MessageData, handler: string): void {
  logMessage('notification_clicked', data, handler);
  const { 'config-message-id': push_id, ab_type } = data;
  if (!push_id) return;
  const body = { push_id, ab_type, ...sender() };
  void ask({ path: '/notification/click', signedPath: '/notification/click/android', body }).then(
    ({ isTaken }) =>
      logAnalyticsEvent('lumora_notification_click_response', {}, { result: isTaken ? '1' : '0' }),
  );
}
