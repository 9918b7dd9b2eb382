import { signal } from '@preact/signals';
import { type NavbarTab, navbarTabs } from '../config/names';

/** The tabs of the home screen, as configured at this start. Set once by the shell. */
export const tabs = signal<readonly NavbarTab[]>(navbarTabs);
export const selectedTab = signal<NavbarTab>('today');

/** Switches the home screen to a tab from anywhere in the app. A tab that isn't there changes nothing. */
export function selectTab(tab: NavbarTab): void {
  if (tabs.peek().includes(tab)) selectedTab.value = tab;
}
