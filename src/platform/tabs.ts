import { signal } from '@preact/signals';
import { type NavbarTab, navbarTabs } from '../config/names';

/** The tabs of the home screen, as configured at this start. Set once by the shell. */
export const tabs = signal<readonly NavbarTab[]>(navbarTabs);
export const selectedTab = signal<NavbarTab>('today');

/** Told when the app, not a tap on the bar, has switched to another tab. */
export const tabEvents = { onSelected: (_tab: NavbarTab): void => {} };

/** Switches the home screen to a tab from anywhere in the app. A tab that isn't there changes nothing. */
export function selectTab(tab: NavbarTab): void {
  if (!tabs.peek().includes(tab) || tab === selectedTab.peek()) return;
  selectedTab.value = tab;
  tabEvents.onSelected(tab);
}
