import { effect } from '@preact/signals';
import type { Scope } from '../base/scope';
import { experiments, experimentVariant } from '../config/document';
import { renewConfig } from '../config/load';
import { userId } from '../data/firstStart';
import { eventGateway } from '../gateway/eventQueue';

/** What a build with a gateway tells it, from the first moment on. */
export function followGateway(scope: Scope): void {
  eventGateway.appId = import.meta.env.VITE_GATEWAY_APP_ID;
  eventGateway.send = async events => (await import('../gateway/client')).sendEvents(events);
  scope.add(
    effect(() => {
      eventGateway.userId = userId.value;
      eventGateway.experiments = experiments.value || undefined;
      eventGateway.variant = experimentVariant.value || undefined;
    }),
  );
  const textsKey = import.meta.env.VITE_TEXTS_KEY;
  if (textsKey) {
    void scope.hold(import('../config/sentTexts')).then(texts => texts.followSentTexts(scope, textsKey));
  }
  const onChange = () => void renewConfig(scope, 'user_data_updated');
  void scope.hold(import('../gateway/userRecord')).then(user => user.followUserRecord(scope, onChange));
  void scope.hold(import('../gateway/retention')).then(days => days.followRetention(scope));
  void scope.hold(import('../gateway/navigationBar')).then(bar => bar.reportNavigationBar());
}
