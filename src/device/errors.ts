import type { Scope } from '../base/scope';
import { storageReports, storageState } from '../data/store';
import { logAnalyticsEvent } from '../gateway/events';
import { errorReports, errorText, recordError } from '../monitoring/log';

const repeatTime = 5000;

/** Catches what nobody else caught, and notes every recorded error as an event, repeats left out. */
export function followErrors(scope: Scope): void {
  scope.listen<ErrorEvent>(window, 'error', ({ error, message }) => {
    // No fault: a size has changed once more within the frame, and the next one takes care of it.
    if (message.startsWith('ResizeObserver loop')) return;
    recordError(error ?? message, 'uncaught');
  });
  scope.listen<PromiseRejectionEvent>(window, 'unhandledrejection', ({ reason }) =>
    recordError(reason, 'unhandled rejection'),
  );
  storageReports.report = (message, error) => recordError(error ?? message, message);

  if (!import.meta.env.VITE_GATEWAY_ADDRESS) return;
  let lastText = '';
  errorReports.report = (error, context) => {
    const text = errorText(error);
    // An event is stored too: with a full store each one would bring forth the next.
    if (text === lastText || storageState.peek() === 'full') return;
    lastText = text;
    scope.after(repeatTime, () => {
      lastText = '';
    });
    logAnalyticsEvent('crash_recorded', {
      error: text.split('\n')[0],
      stack_trace: text,
      ...(context && { additional_info: context }),
    });
  };
}
