import { computed } from '@preact/signals';
import { clock } from '../base/clock';
import { asNumber, mapOf } from '../base/read';
import { badgeParams, type NotificationBadgeKind, notificationBadgeKinds } from '../config/app';
import { stored } from '../data/store';

const restingTime = 24 * 60 * 60_000;

/** When each badge was last seen, in milliseconds since the epoch. */
const seen = stored(
  'userInfoBox',
  'notifBadgeStatus',
  {} as Partial<Record<NotificationBadgeKind, number>>,
  mapOf(notificationBadgeKinds, asNumber),
);

// Once seen, a badge comes back with the next start after a day, not in the middle of a visit.
const start = clock.now();

export const dueBadges = computed(() =>
  notificationBadgeKinds.filter(kind => {
    const lastSeen = seen.value[kind];
    return badgeParams.value[kind] && (lastSeen === undefined || start - lastSeen > restingTime);
  }),
);

export function recordBadgeSeen(kind: NotificationBadgeKind): void {
  seen.update(times => ({ ...times, [kind]: clock.now() }));
}
