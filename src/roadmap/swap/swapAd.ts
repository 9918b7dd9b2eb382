import { adProvider, showsAds } from '../../ads/ads';
import { gameLimits } from '../../config/catalogue';
import { roadmapSwapCount } from '../../today/changeGames';

/** How many changes there were since the free ones were used up. */
const changesBeyondFree = () =>
  roadmapSwapCount.value - gameLimits.value.swapGameAdParams.freeSwapsForPremiumUsers;

/** Whether there is an ad to watch before a change, which its button must then say. */
export const isSwapAdDue = (): boolean =>
  showsAds() && gameLimits.value.swapGameAdParams.isActive && changesBeyondFree() >= 0;

/** Shows the ad that is due before a change. False when the player has turned away from it. */
export async function passSwapAd(): Promise<boolean> {
  const { adType, adFrequencyType, adFrequency } = gameLimits.peek().swapGameAdParams;
  const beyond = changesBeyondFree();
  const kind = beyond > 0 && beyond % Math.max(1, adFrequency) === 0 ? adFrequencyType : adType;
  const outcome = await adProvider.peek().show(kind, 'changeBundle', { page: 'roadmap' });
  // Only a rewarded ad has to be watched to its end. Where there is none, nobody is kept from changing.
  return kind !== 'rewarded' || outcome !== 'closed';
}
