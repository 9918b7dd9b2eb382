// @vitest-environment happy-dom
import { expect, it } from 'vitest';
import { applyDocument } from '../../config/document';
import { dueBadges } from '../../device/badges';
import { leaderboardVisits } from '../../leaderboard/visits';
import { selectedTab } from '../../navigation/tabs';
import { onTabTapped, showsLeaderboardNewBadge } from './tabBar';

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
