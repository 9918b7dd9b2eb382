import { signal } from '@preact/signals';
import type { GameId } from '../base/games';
import type { TestType } from '../config/names';
import type { AdKind } from '../config/swapAds';
import type { EventParams } from '../gateway/events';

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

/** What events tell of the place where an ad is shown. */
export type AdPlace = EventParams & { page?: string };

export interface LevelStart {
  readonly game: GameId;
  readonly levelIndex: number;
  /** From where the game was opened. */
  readonly source: string;
}

export interface QuestionStart {
  readonly test: TestType;
  readonly index: number;
  /** The question that the last ad stood before, or else the one that the test began with. */
  readonly lastAd: number;
  readonly place: AdPlace;
}

/** Shows advertisements, or stands in for them. Every request settles exactly once, and none fails. */
export interface AdProvider {
  /** Whether there is a rewarded ad, or something in its place. */
  readonly isReady: boolean;
  /** Whether the player has to watch something, which a button must then say. */
  readonly isVisible: boolean;
  /** Whether there is a banner at this moment. */
  readonly hasBanner?: boolean;
  /** Puts it into a strip of the page. */
  fillStrip?(strip: HTMLElement, place: AdPlace): void;
  show(kind: AdKind, reason: AdReason, place: AdPlace): Promise<AdOutcome>;
  /** Shows the ad that is due before a level, if any. Settles when the level can begin. */
  beforeLevel?(start: LevelStart): Promise<unknown>;
  /** The same within a test. Tells whether an ad was shown. */
  beforeQuestion?(start: QuestionStart): Promise<boolean>;
}

/** No network is connected: nothing is shown, and what an ad would have paid for is granted at once. */
export const noAds: AdProvider = {
  isReady: true,
  isVisible: false,
  show: async () => 'rewarded',
};

/** Follows like a signal in all that is asked of it. */
export const adProvider = signal(noAds);

/** Whether the player can be offered something for an ad. */
export const rewardedAdReady = (): boolean => adProvider.value.isReady;
export const showsAds = (): boolean => adProvider.value.isVisible;

/** Asks for an ad that pays for something. */
export const requestRewardedAd = (reason: AdReason, place: AdPlace = {}): Promise<AdOutcome> =>
  adProvider.peek().show('rewarded', reason, place);
