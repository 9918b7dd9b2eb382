import { computed } from '@preact/signals';
import { clock } from '../base/clock';
import { asNumber, lenientMap } from '../base/read';
import { badgeParams, type NotificationBadgeKind, notificationBadgeKinds } from '../config/app';
import { stored } from '../data/store';

const cooldownMs = 24 * 60 * 60_000;

/** When each badge was last seen, in milliseconds since the epoch. */
const lastSeenTimes = stored(
  'userInfoBox',
  'notifBadgeStatus',
  {} as Partial<Record<NotificationBadgeKind, number>>,
  lenientMap(notificationBadgeKinds, asNumber),
);

// A badge returns a day after it was seen, but only at the next start, never during a visit.
const start = clock.now();

export const dueBadges = computed(() =>
  notificationBadgeKinds.filter(kind => {
    const lastSeen = lastSeenTimes.value[kind];
    return badgeParams.value[kind] && (lastSeen === undefined || start - lastSeen > cooldownMs);
  }),
);

export function recordBadgeSeen(kind: NotificationBadgeKind): void {
  lastSeenTimes.update(times => ({ ...times, [kind]: clock.now() }));
}
