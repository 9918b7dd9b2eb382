import { t } from '../data/texts';
import { logAnalyticsEvent } from '../gateway/events';
import { LeadHeader } from '../ui/popups/LeadHeader';
import { PopupContent } from '../ui/popups/PopupContent';
import { openPopup } from '../ui/popups/stack';
import { canReceive, canRemind, reminderWish } from './wish';

/** All that will come, in a paragraph of its own each. */
const whatComes = () =>
  [canRemind() && t('notificationPopupDescription'), canReceive && t('notificationPopupMessages')]
    .filter(Boolean)
    .join('\n');

/** Comes before the browser's own question, which can be refused only once. */
export async function offerReminder(): Promise<void> {
  const isWanted = await openPopup<boolean>(
    close => (
      <PopupContent
        name="notification"
        header={<LeadHeader kind="notification" />}
        title={t('notificationPopupTitle')}
        text={whatComes()}
        primary={{ label: t('notificationPopupButton'), onClick: () => close(true) }}
        secondary={{ label: t('ratingPopupButtonNegative'), onClick: () => close(false) }}
      />
    ),
    { testId: 'notificationPopup' },
  );
  logAnalyticsEvent(isWanted ? 'click_notification_allow' : 'click_notification_close');
  if (isWanted) await allowReminder();
}

/** The browser asks the user, unless it knows the answer. */
export async function allowReminder(): Promise<void> {
  const permission = await Notification.requestPermission();
  logAnalyticsEvent('notification_permission', { status: `PermissionStatus.${permission}` });
  reminderWish.set(permission === 'granted');
}
