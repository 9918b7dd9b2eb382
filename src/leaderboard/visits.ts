import { asCount } from '../base/read';
import { stored } from '../data/store';

/** In how many runs of the app the leaderboard was looked at. */
export const leaderboardVisits = stored('leaderboardBox', 'leaderboardNewBadgeSessionCount', 0, asCount);

/** What leads to the leaderboard next: its tab, unless somebody says otherwise. */
export const arrival: { source: 'tabbar' | 'tooltip' } = { source: 'tabbar' };
