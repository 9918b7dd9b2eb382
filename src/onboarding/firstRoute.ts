import { onboardingType } from '../config/app';
import type { OnboardingType } from '../config/names';
import type { RouteArguments } from '../navigation/navigator';
import type { RouteName } from '../navigation/routes';
import { onboardingCompleted } from './completion';
import { type Onboardings, onboardings } from './onboardings';

export interface FirstRouteFacts {
  isCompleted: boolean;
  /** The query of the address that the app was opened with. */
  query: string;
  configuredType: OnboardingType;
  onboardings: Onboardings;
}

/** What links call the onboardings. */
const linkedTypes = new Map<string | undefined, OnboardingType>([
  ['connectballs', 'connectBalls'],
  ['singleline', 'drawOneLine'],
  ['colorblocks', 'colorBlock'],
  ['adhd', 'adhd'],
]);

/** Where the app begins, by what is known at once: nothing is waited for. */
export const firstRoute = () =>
  chooseFirstRoute({
    isCompleted: onboardingCompleted.peek(),
    query: location.search,
    configuredType: onboardingType.peek(),
    onboardings,
  });

/** At home, or for a new user in an onboarding. */
export function chooseFirstRoute(facts: FirstRouteFacts): { first: RouteName; firstArgs: RouteArguments } {
  if (facts.isCompleted) return { first: '/tabbar', firstArgs: {} };
  const flow = new URLSearchParams(facts.query).get('flow')?.toLowerCase();
  const wished = linkedTypes.get(flow) ?? facts.configuredType;
  const onboarding = facts.onboardings[wished];
  return onboarding
    ? { first: onboarding.route, firstArgs: { onboardingType: wished } }
    : { first: facts.onboardings.survey2.route, firstArgs: { onboardingType: 'survey2' } };
}
