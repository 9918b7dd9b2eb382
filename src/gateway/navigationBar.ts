import { logAnalyticsEvent } from './events';

/**
 * Tells how the device is gone back on. A browser says nothing of its system's buttons, but keeps room below the page
 * for a bar that fingers swipe.
 */
export function reportNavigationBar(): void {
  const probe = document.createElement('div');
  probe.style.cssText = 'position: fixed; block-size: env(safe-area-inset-bottom, 0px)';
  document.body.append(probe);
  const type = probe.offsetHeight > 0 ? 'gesture' : 'not-found';
  probe.remove();
  logAnalyticsEvent('navigation_bar_type_result', { type }, { group: 'drovanta' });
}
