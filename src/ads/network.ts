import type { AdKind } from '../config/swapAds';

/** An ad that is there to be shown. */
export interface Ad {
  /** Whose it is, and what a thousand of them pay in dollars, as far as the network tells. */
  readonly advertiser?: string;
  readonly ecpm?: number;
  /** The name by which the network has a place for ads of this kind. */
  readonly unit?: string;
  /**
   * Covers the app with it, once. A banner fills the strip that it gets, which is 50 px high, and comes back in another
   * one. Settles once it is in view, and fails where it can't be shown.
   */
  show(onClick: () => void, strip?: HTMLElement): Promise<ShownAd>;
}

export interface ShownAd {
  /** Settles when the player is back in the app: true when they have watched it to its end. Nobody waits for a banner. */
  readonly closed: Promise<boolean>;
}

export interface AdNetwork {
  /** Fetches an ad. Fails where there is none. */
  load(kind: AdKind): Promise<Ad>;
}

/** What a file in `networks/` exports by default. It is called once, and only where ads are to be shown. */
export type OpenNetwork = () => Promise<AdNetwork>;
