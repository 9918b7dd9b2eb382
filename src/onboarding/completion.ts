import { stored } from '../data/store';

/**
 * Once true, nothing leads into an onboarding again. Only who has completed one has the entry: also a damaged one says
 * that they are no new user.
 */
export const onboardingCompleted = stored(
  'userInfoBox',
  'onboardingCompleted',
  false,
  value => value !== false,
);
