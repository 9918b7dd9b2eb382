import { appLinks } from '../config/features';
import { languageOf } from '../data/languages';
import { language } from '../data/texts';
import { logAnalyticsEvent } from '../gateway/events';

/** An address as it may be opened: a page of the app itself, or one that is reached safely. */
export function safeAddress(address: string): string | undefined {
  if (!address) return undefined;
  try {
    const url = new URL(address, location.origin);
    return url.protocol === 'https:' || url.origin === location.origin ? url.href : undefined;
  } catch {
    return undefined;
  }
}

/** Opens a page beside the app. It can't reach back into it. */
export function openAddress(address: string): void {
  const safe = safeAddress(address);
  if (safe) window.open(safe, '_blank', 'noopener,noreferrer');
}

export function openPrivacyPolicy(): void {
  logAnalyticsEvent('click_privacy', { layout: undefined, source: undefined });
  openLegalPage('privacy');
}

export function openTermsOfUse(): void {
  logAnalyticsEvent('click_terms', { layout: undefined, source: undefined });
  openLegalPage('terms');
}

function openLegalPage(page: 'privacy' | 'terms'): void {
  const isTurkish = languageOf(language.peek()) === 'tr';
  const configured = isTurkish ? undefined : safeAddress(appLinks.peek()[`${page}Url`]);
  openAddress(configured ?? `/legal/${page}${isTurkish ? '.tr' : ''}.html`);
}
