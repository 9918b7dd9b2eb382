import { isReminderDue, type Reminder, reminderCache } from './evening';

declare const self: ServiceWorkerGlobalScope;

type Message = Omit<Reminder, 'date'>;

/** The worker's part: it speaks while the app is closed. */
export function speakForApp(): void {
  self.addEventListener('periodicsync', event => event.waitUntil(remind()));
  self.addEventListener('push', event => {
    const message = readMessage(event.data);
    if (message) event.waitUntil(Promise.all([show(message), tellPage(message)]));
  });
  self.addEventListener('notificationclick', event => {
    event.notification.close();
    event.waitUntil(openApp(event.notification.data));
  });
}

/** One without a title has nothing to say. */
function readMessage(data: PushMessageData | null): Message | undefined {
  try {
    const message = data?.json();
    return message?.title ? message : undefined;
  } catch {
    return undefined;
  }
}

async function remind(): Promise<void> {
  const cache = await caches.open(reminderCache);
  const [next, lastDate] = await Promise.all(
    ['/next', '/last'].map(async path => (await cache.match(path))?.json()),
  );
  if (!next || !isReminderDue(next.date, lastDate, Date.now())) return;
  await cache.put('/last', Response.json(next.date));
  await show(next);
}

/** Takes what the browser does, and the title with it. */
const show = ({ title, ...options }: Message) =>
  self.registration.showNotification(title, { icon: '/icons/icon-192.png', ...options });

/** Whoever has the app before them can count it. */
async function tellPage({ data = {} }: Message): Promise<void> {
  const pages = await self.clients.matchAll({ type: 'window' });
  pages.find(page => page.visibilityState === 'visible')?.postMessage({ received: data });
}

/** The page does the rest: it knows where it can go. */
async function openApp(data: unknown): Promise<void> {
  const [open] = await self.clients.matchAll({ type: 'window' });
  const page = open ? await open.focus() : await self.clients.openWindow('/');
  page?.postMessage(data);
}
