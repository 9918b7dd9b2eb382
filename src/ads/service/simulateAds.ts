import { type PracticeMode, practiceNetwork } from '../networks/practice';
import { connect, disconnect } from './open';

/** For testers: simulates ads, or turns them off, until the app reloads. */
export function simulateAds(mode?: PracticeMode): void {
  if (mode) connect('practice', practiceNetwork(mode));
  else disconnect();
}
