import { effect, signal } from '@preact/signals';
import { navbarConfig } from '../config/app';
import { type NavbarTab, navbarTabs } from '../config/names';
import { type OpenPage, pages, reviseArguments } from './navigator';

/** The tabs of the home screen, as configured at this start. Set once by the shell. */
export const tabs = signal<readonly NavbarTab[]>(navbarTabs);
export const selectedTab = signal<NavbarTab>('today');

/** Told when the app, not a tap on the bar, has switched to another tab. */
export const tabEvents = { onSelected: (_tab: NavbarTab): void => {} };

/** Its place in the bar is there, but it has nothing to show. */
export const isTabDisabled = (tab: NavbarTab): boolean =>
  tab === 'leaderboard' && !navbarConfig.value.isLeaderboardActive;

/** Switches the home screen to a tab from anywhere in the app. A tab that isn't there changes nothing. */
export function selectTab(tab: NavbarTab): void {
  if (!tabs.peek().includes(tab) || isTabDisabled(tab) || tab === selectedTab.peek()) return;
  selectedTab.value = tab;
  tabEvents.onSelected(tab);
}

let home: OpenPage | undefined;

/** Home has its tab among its arguments, so that a reload leads back to it. */
effect(() => {
  const current = pages.value.find(({ name }) => name === '/tabbar');
  if (!current) return;
  if (current !== home) {
    home = current;
    const kept = navbarTabs.find(tab => tab === current.args.tab);
    if (kept) selectedTab.value = kept;
  }
  const tab = selectedTab.value;
  if (tab !== current.args.tab) reviseArguments(current, { ...current.args, tab });
});
