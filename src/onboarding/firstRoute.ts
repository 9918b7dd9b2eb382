import { adjustTrackerFlow, onboardingType } from '../config/app';
import { type OnboardingType, onboardingTypes } from '../config/names';
import type { RouteArguments } from '../navigation/navigator';
import type { RouteName } from '../navigation/routes';
import { begunOnboarding } from './begun';
import { onboardingCompleted } from './completion';
import { linkKeys } from './linkKeys';
import { type Onboardings, onboardings } from './onboardings';

export interface FirstRouteFacts {
  isCompleted: boolean;
  /** The query of the address that the app was opened with. */
  query: string;
  /** It stays the same, whatever link or configuration comes later. */
  begunType?: OnboardingType;
  configuredType: OnboardingType;
  /** The ad that somebody comes from may name an onboarding. */
  followsAds: boolean;
  onboardings: Onboardings;
  /** Links may then call every onboarding by its type. */
  isDevelopment: boolean;
}

/** What links call the onboardings. */
const linkedTypes = new Map<string | undefined, OnboardingType>([
  ['connectballs', 'connectBalls'],
  ['singleline', 'drawOneLine'],
  ['colorblocks', 'colorBlock'],
  ['adhd', 'adhd'],
]);

/** Where the app begins. Only who hasn't been greeted yet waits for the configuration, which says how. */
export async function firstRoute(config: Promise<unknown>) {
  if (!onboardingCompleted.peek() && !begunOnboarding.peek()) await config;
  return chooseFirstRoute({
    isCompleted: onboardingCompleted.peek(),
    query: location.search,
    begunType: begunOnboarding.peek()?.type,
    configuredType: onboardingType.peek(),
    followsAds: adjustTrackerFlow.peek().isActive,
    onboardings,
    isDevelopment: import.meta.env.DEV,
  });
}

/** At home, or for a new user in an onboarding. */
export function chooseFirstRoute(facts: FirstRouteFacts): { first: RouteName; firstArgs: RouteArguments } {
  if (facts.isCompleted) return { first: '/tabbar', firstArgs: {} };
  const query = new URLSearchParams(facts.query);
  const flow = query.get(linkKeys.flow)?.toLowerCase();
  const ad = facts.followsAds ? query.get(linkKeys.ad) : undefined;
  const advertised = onboardingTypes.find(type => ad?.includes(type));
  const named = facts.isDevelopment ? onboardingTypes.find(type => type.toLowerCase() === flow) : undefined;
  const wished = facts.begunType ?? advertised ?? linkedTypes.get(flow) ?? named ?? facts.configuredType;
  const onboarding = facts.onboardings[wished];
  return onboarding
    ? { first: onboarding.route, firstArgs: { onboardingType: wished } }
    : { first: facts.onboardings.survey2.route, firstArgs: { onboardingType: 'survey2' } };
}
