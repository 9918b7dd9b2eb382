// @vitest-environment happy-dom
import { expect, it } from 'vitest';
import { applyDocument } from '../../config/document';
import { dueBadges } from '../../device/badges';
import { leaderboardVisits } from '../../leaderboard/visits';
import { startNavigator } from '../../navigation/navigator';
import { selectedTab } from '../../navigation/tabs';
import { onTabTapped, showsLeaderboardNewBadge } from './tabBar';
import { closedLeaderboardTooltip, vimzodokuTooltip } from './tooltips';

it('keeps the label of the leaderboard until the next start', () => {
  leaderboardVisits.set(2);
  expect(showsLeaderboardNewBadge()).toBe(true);
  leaderboardVisits.set(3);
  expect(showsLeaderboardNewBadge()).toBe(true);
});

it('marks the badge of a tab as seen when the user leaves it', () => {
  applyDocument({ badgeParams: { navbarToday: true } });
  selectedTab.value = 'today';
  onTabTapped('today');
  expect(dueBadges.value).toEqual(['navbarToday']);
  onTabTapped('games');
  expect(dueBadges.value).toEqual([]);
});

it('shows one tooltip at a time', () => {
  applyDocument({ navbarConfig: { isLeaderboardActive: false }, gameLimits: { newGames: ['vimzodoku'] } });
  startNavigator({ first: '/tabbar', accepts: () => true, closeTopLayer: () => false });
  selectedTab.value = 'today';
  onTabTapped('leaderboard');
  expect(closedLeaderboardTooltip.isShown.value).toBe(true);
  expect(vimzodokuTooltip.isDue()).toBe(false);
  onTabTapped('leaderboard');
  expect(closedLeaderboardTooltip.isShown.value).toBe(false);
  expect(vimzodokuTooltip.isDue()).toBe(true);
  vimzodokuTooltip.open();
  expect(vimzodokuTooltip.isShown.value).toBe(true);
  onTabTapped('leaderboard');
  expect(closedLeaderboardTooltip.isShown.value).toBe(true);
  expect(vimzodokuTooltip.isShown.value).toBe(false);
});
