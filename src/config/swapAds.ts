import { asBoolean } from '../base/read';
import { asInteger, nameOf, record } from './records';

const adKinds = ['interstitial', 'rewarded', 'banner'] as const;
export type AdKind = (typeof adKinds)[number];

/** Reads the name of a kind; one that is unknown means this one. */
export const adKind = (unknown: AdKind) => nameOf(adKinds, unknown);

/** The ads that exchanging games costs. */
export interface SwapGameAdParams {
  isActive: boolean;
  freeSwapsForPremiumUsers: number;
  adType: AdKind;
  adFrequencyType: AdKind;
  adFrequency: number;
}

export const readSwapGameAdParams = record<SwapGameAdParams>({
  isActive: asBoolean,
  freeSwapsForPremiumUsers: asInteger,
  adType: adKind('interstitial'),
  adFrequencyType: adKind('rewarded'),
  adFrequency: asInteger,
});
