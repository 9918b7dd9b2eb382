import { effect, signal } from '@preact/signals';
import { capitalise } from '../../base/capitalise';
import { asBoolean, asCount } from '../../base/read';
import type { Scope } from '../../base/scope';
import { type NotificationBadgeKind, navbarConfig, streakParamsV2 } from '../../config/app';
import { gameLimits } from '../../config/catalogue';
import type { NavbarTab } from '../../config/names';
import { stored } from '../../data/store';
import { logAnalyticsEvent } from '../../platform/events';
import { selectedTab, selectTab, tabs } from '../../platform/tabs';
import { recordBadgeSeen } from './badges';

/** The home tab shows the day's games or the roadmap. Settled at the start, whatever configuration comes later. */
export const isHomeModeToday = streakParamsV2.peek().navBarFirstTab === 'today';

export const isTabDisabled = (tab: NavbarTab): boolean =>
  tab === 'leaderboard' && !navbarConfig.value.isLeaderboardActive;

export const badgeOf = (tab: NavbarTab): NotificationBadgeKind => `navbar${capitalise(tab)}`;

const newBadgeSessions = 2;
const leaderboardVisits = stored('leaderboardBox', 'leaderboardNewBadgeSessionCount', 0, asCount);
export const showsLeaderboardNewBadge =
  navbarConfig.peek().isLeaderboardActive && leaderboardVisits.peek() <= newBadgeSessions;

const gameTooltipSeen = stored('userInfoBox', 'isVimzodokuTooltipDisplayedKey', false, asBoolean);
const liveTooltipSeen = stored('leaderboardBox', 'isLeaderboardLiveTooltipDisplayed', false, asBoolean);

export const vimzodokuTooltipVisible = signal(false);
export const leaderboardLiveTooltipVisible = signal(false);
export const leaderboardDisabledTooltipVisible = signal(false);

/** Prepares the tabs and shows the one-time tooltips that are due. The leaderboard's comes first. */
export function startTabBar(scope: Scope): void {
  const { items } = navbarConfig.peek();
  if (items.length > 0) tabs.value = items;
  if (!tabs.peek().includes(selectedTab.peek())) selectedTab.value = tabs.peek()[0]!;

  if (navbarConfig.peek().isLeaderboardActive && !liveTooltipSeen.peek()) {
    leaderboardLiveTooltipVisible.value = true;
    logAnalyticsEvent('leaderboard_tooltip_viewed', { type: 'enabled' });
  }
  if (!gameLimits.peek().newGames.includes('vimzodoku')) return;
  scope.add(
    effect(() => {
      const isFree = selectedTab.value === 'today' && !leaderboardLiveTooltipVisible.value;
      if (!isFree || gameTooltipSeen.peek() || vimzodokuTooltipVisible.peek()) return;
      vimzodokuTooltipVisible.value = true;
      logAnalyticsEvent('vimzodoku_tooltip_viewed');
    }),
  );
}

/** Hides the tooltips for good, but for the one of the greyed leaderboard. */
export function dismissTabTooltips({ logClose = true } = {}): void {
  leaderboardDisabledTooltipVisible.value = false;
  if (leaderboardLiveTooltipVisible.peek()) {
    if (logClose) logAnalyticsEvent('leaderboard_tooltip_closed');
    liveTooltipSeen.set(true);
    leaderboardLiveTooltipVisible.value = false;
  }
  if (vimzodokuTooltipVisible.peek()) {
    if (logClose) logAnalyticsEvent('vimzodoku_tooltip_closed');
    gameTooltipSeen.set(true);
    vimzodokuTooltipVisible.value = false;
  }
}

export function onTabTapped(tab: NavbarTab): void {
  const left = selectedTab.peek();
  recordBadgeSeen(badgeOf(left));
  if (isTabDisabled(tab)) {
    const isShown = !leaderboardDisabledTooltipVisible.peek();
    leaderboardDisabledTooltipVisible.value = isShown;
    if (isShown) logAnalyticsEvent('leaderboard_tooltip_viewed', { type: 'disabled' });
    logAnalyticsEvent('click_tabbar', { tabbar: tab });
    return;
  }
  dismissTabTooltips();
  if (tab === left) return;
  selectTab(tab);
  logAnalyticsEvent('click_tabbar', { tabbar: tab });
  if (tab === 'today') logAnalyticsEvent('view_home');
}

export function onVimzodokuTooltipTapped(): void {
  logAnalyticsEvent('vimzodoku_tooltip_clicked');
  dismissTabTooltips({ logClose: false });
  selectTab('games');
}

export function onLiveTooltipTapped(): void {
  logAnalyticsEvent('leaderboard_tooltip_clicked');
  dismissTabTooltips({ logClose: false });
  selectTab('leaderboard');
}
