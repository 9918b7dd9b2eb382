import { type PracticeManner, practiceNetwork } from '../networks/practice';
import { connect, disconnect } from './open';

/** For testers, until the app is loaded anew: ads that behave like this, or none at all. */
export function practiseAds(manner?: PracticeManner): void {
  if (manner) connect('practice', practiceNetwork(manner));
  else disconnect();
}
