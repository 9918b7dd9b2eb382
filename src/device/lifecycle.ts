import { asCount } from '../base/read';
import type { Scope } from '../base/scope';
import { stored } from '../data/store';
import { logAnalyticsEvent } from '../gateway/events';
import { leaveSession, returnToSession } from '../gateway/session';

/** How often the app was started, this time included. */
export const appOpenCount = stored('userInfoBox', 'appOpenCount', 0, asCount);

export const countStart = () => appOpenCount.update(count => count + 1);

/** Follows the app into the background and back. */
export function followLifecycle(scope: Scope): void {
  let isAway = false;
  scope.listen(document, 'visibilitychange', () => {
    const isHidden = document.visibilityState === 'hidden';
    if (isHidden === isAway) return;
    isAway = isHidden;
    if (isHidden) {
      leaveSession();
      logAnalyticsEvent('app_hidden');
      logAnalyticsEvent('app_background');
    } else {
      returnToSession();
      logAnalyticsEvent('app_foreground');
    }
  });
  scope.listen<PageTransitionEvent>(window, 'pagehide', ({ persisted }) => {
    if (!persisted) logAnalyticsEvent('app_detached');
  });
}
