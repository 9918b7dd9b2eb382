import { onboardingType } from '../config/app';
import { onboardingParams } from '../config/onboarding';
import { onboardingCompleted } from '../onboarding/completion';
import { chooseFirstRoute } from '../onboarding/firstRoute';
import { acceptsPage } from './pages';

/** Where the app begins, by what is known at once: nothing is waited for. */
export const firstRoute = () =>
  chooseFirstRoute({
    isCompleted: onboardingCompleted.peek(),
    query: location.search,
    configuredType: onboardingType.peek(),
    gameSteps: onboardingParams.peek().steps.games,
    isBuilt: route => acceptsPage(route, {}),
  });
