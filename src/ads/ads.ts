import { adParams } from '../config/ads';

export type AdOutcome = 'rewarded' | 'closed' | 'unavailable';
export type AdReason =
  | 'addTube'
  | 'changeBundle'
  | 'extraLive'
  | 'gameLevel'
  | 'hint'
  | 'showAgain'
  | 'skipGame'
  | 'skipLevel'
  | 'swapGames'
  | 'test'
  | 'undo';

/** Shows advertisements, or stands in for them. Every request settles exactly once. */
export interface AdProvider {
  /** Whether there is an ad, or something in its place. */
  readonly isReady: boolean;
  /** Whether the player has to watch something, which a button must then say. */
  readonly isVisible: boolean;
  rewarded(reason: AdReason): Promise<AdOutcome>;
}

/** No network is connected: nothing is shown, and what an ad would have paid for is granted at once. */
export const noAds: AdProvider = {
  isReady: true,
  isVisible: false,
  rewarded: async () => 'rewarded',
};

/** For development and tests: behaves like a network that gives `outcome` after a moment. */
export function practiceAds(outcome: AdOutcome, delay = 500): AdProvider {
  return {
    isReady: outcome !== 'unavailable',
    isVisible: true,
    rewarded: () => new Promise(resolve => setTimeout(resolve, delay, outcome)),
  };
}

let provider = noAds;
let isBusy = false;

export function useAdProvider(next: AdProvider): void {
  provider = next;
}

/** Whether the player can be offered something for an ad. The configuration can switch off those that are to be seen. */
export const rewardedAdReady = (): boolean =>
  provider.isReady && (!provider.isVisible || adParams.value.adsActive);
export const showsAds = (): boolean => provider.isVisible;

/** Asks for a rewarded ad. One at a time: a second request while one runs is refused. */
export async function requestRewardedAd(reason: AdReason): Promise<AdOutcome> {
  if (isBusy) return 'unavailable';
  isBusy = true;
  try {
    return await provider.rewarded(reason);
  } catch {
    return 'unavailable';
  } finally {
    isBusy = false;
  }
}
