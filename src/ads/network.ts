export type ShownAdKind = 'interstitial' | 'rewarded';

/** An ad that is there to be shown, once. */
export interface Ad {
  /** Whose it is, and what a thousand of them pay in dollars, as far as the network tells. */
  readonly advertiser?: string;
  readonly ecpm?: number;
  /** Covers the app with it. Settles once it is in view, and fails where it can't be shown. */
  show(onClick: () => void): Promise<ShownAd>;
}

export interface ShownAd {
  /** Settles when the player is back in the app: true when they have watched it to its end. */
  readonly closed: Promise<boolean>;
}

export interface AdNetwork {
  /** Fetches an ad. Fails where there is none. */
  load(kind: ShownAdKind): Promise<Ad>;
}

/** What a file in `networks/` exports by default. It is called once, and only where ads are to be shown. */
export type OpenNetwork = () => Promise<AdNetwork>;
