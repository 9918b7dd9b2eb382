import { isGameOnboardingType, type OnboardingType } from '../config/names';
import type { OnboardingSteps } from '../config/onboarding';
import type { RouteArguments } from '../navigation/navigator';
import type { RouteName } from '../navigation/routes';

export interface FirstRouteFacts {
  isCompleted: boolean;
  /** The query of the address that the app was opened with. */
  query: string;
  configuredType: OnboardingType;
  gameSteps: OnboardingSteps['games'];
  isBuilt: (route: RouteName) => boolean;
}

/** What links call the onboardings. */
const linkedTypes = new Map<string | undefined, OnboardingType>([
  ['connectballs', 'connectBalls'],
  ['singleline', 'drawOneLine'],
  ['colorblocks', 'colorBlock'],
  ['adhd', 'adhd'],
]);

/** Where the app begins: at home, or for a new user in an onboarding. */
export function chooseFirstRoute(facts: FirstRouteFacts): { first: RouteName; firstArgs: RouteArguments } {
  if (facts.isCompleted) return { first: '/tabbar', firstArgs: {} };
  const flow = new URLSearchParams(facts.query).get('flow')?.toLowerCase();
  const wished = linkedTypes.get(flow) ?? facts.configuredType;
  const onboardingType = facts.isBuilt(onboardingRouteFor(wished, facts.gameSteps)) ? wished : 'survey2';
  return { first: onboardingRouteFor(onboardingType, facts.gameSteps), firstArgs: { onboardingType } };
}

function onboardingRouteFor(type: OnboardingType, gameSteps: OnboardingSteps['games']): RouteName {
  if (isGameOnboardingType(type)) {
    return gameSteps[type].includes('welcomeLottie') ? '/gameOnboardingWelcome' : '/gameOnboarding';
  }
  const routes = {
    short: '/welcome',
    survey2: '/survey2',
    survey3: '/customizedSurveyOnboarding',
    adhd: '/adhdOnboarding',
    vimzoSurvey2: '/vimzoSurvey2',
    vimzoSurvey3: '/vimzoSurvey3',
  } as const;
  return routes[type];
}
