import { addDays, dayOf } from '../../src/base/clock';
import { start } from '../date';
import { install, workerOf } from '../installed';
import { open } from '../open';
import { expect, test } from './test';

test.use({ serviceWorkers: 'allow' });

test('the gateway learns how to reach the device; a message of it leads to its page and is reported', async ({
  page,
  gateway: { received },
}) => {
  await install(page, 'granted');
  await page.addInitScript(() => {
    PushManager.prototype.subscribe = async () => ({ endpoint: 'https://push.test/1' }) as PushSubscription;
  });
  await open(page, { route: '/tabbar', stored: { 'userInfoBox/notificationPopUpAllowed': true } });
  // Nobody can be reached before the whole app is on the device.
  const worker = await workerOf(page);
  const token = { device_token: '{"endpoint":"https://push.test/1"}' };
  await expect.poll(() => Object.values(received.users)).toMatchObject([token]);

  const data = { page: '/streakPage', 'config-message-id': 'may' };
  await worker.push({ body: 'Without a title' });
  await worker.push({ title: 'Hello', body: 'Look at this', data });
  await expect.poll(worker.shown).toMatchObject([{ title: 'Hello', options: { body: 'Look at this' } }]);
  const names = () => received.events.map(({ event_name }) => event_name);
  await expect.poll(names).toContain('notification_received');
  await page.goto('about:blank');
  await expect.poll(worker.pages).toBe(0);
  await worker.tapLast();
  await page.goto('/');
  await expect(page).toHaveURL('/streakPage');
  await expect.poll(() => received.clicks).toMatchObject([{ push_id: 'may' }]);
});

test('who forbids messages in the browser’s settings can’t be reached any more', async ({
  page,
  gateway,
}) => {
  await install(page, 'denied');
  const stored = {
    'userInfoBox/notificationPopUpAllowed': true,
    'platformBox/lumora_notification_token': '{"endpoint":"https://push.test/1"}',
  };
  await open(page, { route: '/tabbar', stored });
  await workerOf(page);
  await expect.poll(() => Object.values(gateway.received.users)).toMatchObject([{ device_token: '' }]);
});

test('whoever can get messages is asked, and told what will come', async ({ page }) => {
  await page.addInitScript(() => {
    Object.defineProperty(Notification, 'permission', { get: () => 'default' });
  });
  const days = Array.from({ length: 3 }, (_, i) => addDays(dayOf(start), -i));
  const stored = { 'streakBox/streakDates': days, 'vimzoInfoBox/isVimzoIntroduceSeenKey': true };
  await open(page, { route: '/tabbar', stored });
  const offer = page.getByTestId('notificationPopup');
  await expect(offer).toContainText('what’s new');
  // This browser doesn't wake the app in the evening.
  await expect(offer).not.toContainText('evening');
  await offer.getByRole('button', { name: 'Not now' }).click();
  await page.getByTestId('settingsButton').click();
  await expect(page.getByTestId('settingsMessages')).toContainText('Off');
});
