export { followNotifications } from './follow';
export { allowReminder, offerReminder } from './offer';
