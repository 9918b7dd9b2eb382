import { afterEach, expect, it } from 'vitest';
import { applyDocument } from '../config/document';
import { type AdProvider, noAds, practiceAds, rewardedAdReady, useAdProvider } from './ads';

afterEach(() => {
  useAdProvider(noAds);
  applyDocument({});
});

it.each<[string, AdProvider, boolean, boolean]>([
  ['without a network, whatever the configuration says', noAds, false, true],
  ['with a network', practiceAds('rewarded'), true, true],
  ['not where the configuration has no ads', practiceAds('rewarded'), false, false],
  ['not while the network has none', practiceAds('unavailable'), true, false],
])('offers something for an ad %s', (_, provider, adsActive, isOffered) => {
  useAdProvider(provider);
  applyDocument({ adParams: { tests: {}, adsActive } });
  expect(rewardedAdReady()).toBe(isOffered);
});
