import { type AdReason, requestRewardedAd, showsAds } from '../../ads/ads';
import { t } from '../../data/texts';
import { logAnalyticsEvent } from '../../gateway/events';
import { showSnackBar } from '../../ui/SnackBar';
import type { GameController } from './GameController';

/** Help that costs nothing comes once a level, so that something is at stake. For a real ad it comes again and again. */
export const isHelpSpent = (hasHelped: boolean): boolean => hasHelped && !showsAds();

/** Asks for a rewarded ad while the game stands still. True when what it pays for is granted. */
export async function requestGameReward(session: GameController, reason: AdReason): Promise<boolean> {
  const { game, levelIndex, scope } = session;
  logAnalyticsEvent('rewarded_ad_requested', { game, level: String(levelIndex + 1), source: reason });
  session.hold('ad');
  const outcome = await scope.hold(requestRewardedAd(reason));
  session.release('ad');
  if (outcome === 'unavailable') showSnackBar(t('adNotLoaded'));
  return outcome === 'rewarded';
}
