import { effect } from '@preact/signals';
import { isRecord } from '../base/read';
import type { Scope } from '../base/scope';
import { ctaButtonStyleVariant, monitoringConfig } from '../config/app';
import { experiments, experimentVariant } from '../config/document';
import { startConfig } from '../config/load';
import { userId } from '../data/firstStart';
import { stored } from '../data/store';
import { monitoringLog } from '../monitoring/log';
import { eventGateway } from '../platform/eventQueue';
import { readServerTime } from '../platform/serverTime';

const lastDocument = stored('platformBox', 'configDocument', {}, value =>
  isRecord(value) ? value : undefined,
);

/** Puts the last known configuration in place, asks for a newer one meanwhile, and hands on what the ground needs. */
export function followConfig(scope: Scope): void {
  void startConfig({
    read: () => lastDocument.peek(),
    write: document => lastDocument.set(document),
    heard: readServerTime,
  });
  scope.add(
    effect(() => {
      eventGateway.userId = userId.value;
      eventGateway.experiments = experiments.value || undefined;
      eventGateway.variant = experimentVariant.value || undefined;
    }),
  );
  scope.add(
    effect(() => {
      const { isActive } = monitoringConfig.value;
      monitoringLog.isEnabled.value = isActive;
      if (!isActive) return undefined;
      const whileActive = scope.child();
      void whileActive.hold(import('./testers/monitoring')).then(log => log.feedMonitoringLog(whileActive));
      return () => whileActive.close();
    }),
  );
  scope.add(
    effect(() => {
      const isFirstStyle = ctaButtonStyleVariant.value === 'v1';
      const { style } = document.documentElement;
      style.setProperty('--cta', isFirstStyle ? '#503991' : '');
      style.setProperty('--cta-height', isFirstStyle ? '62' : '');
    }),
  );
}
