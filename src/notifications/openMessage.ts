import { gameIds } from '../base/games';
import { currentRoute, push } from '../navigation/navigator';
import { isRouteName } from '../navigation/routes';
import { logStreakEvent } from '../streaks/events';
import { reminderTag } from './evening';

/** Goes where a tapped notification leads: home, or to the page that it names. `handler` is for those who count. */
export function openMessage(data: Readonly<Record<string, unknown>>, handler: string): void {
  if (data.payload === reminderTag) logStreakEvent('streak_notif_clicked');
  else if (import.meta.env.VITE_PUSH_KEY) void import('./push').then(part => part.reportClick(data, handler));
  const route = currentRoute.peek();
  // Nobody is taken out of a level.
  if (gameIds.some(game => route === `/${game}`)) return;
  const page = isRouteName(data.page) ? data.page : '/tabbar';
  if (page !== route) void push(page);
}
