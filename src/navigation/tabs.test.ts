import { expect, it } from 'vitest';
import { applyDocument } from '../config/document';
import { selectedTab, selectTab } from './tabs';

it('leads to the leaderboard only where it is open', () => {
  applyDocument({ navbarConfig: { isLeaderboardActive: false } });
  selectTab('leaderboard');
  expect(selectedTab.value).toBe('today');
  applyDocument({ navbarConfig: { isLeaderboardActive: true } });
  selectTab('leaderboard');
  expect(selectedTab.value).toBe('leaderboard');
});
