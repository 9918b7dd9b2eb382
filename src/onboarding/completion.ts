import { asBoolean } from '../base/read';
import { stored } from '../data/store';

/** Once true, nothing leads into an onboarding again. */
export const onboardingCompleted = stored('userInfoBox', 'onboardingCompleted', false, asBoolean);
