import { onboardingPage } from '../../engine/OnboardingPage';
import { Dusk } from './Dusk';
import { plan } from './plan';

export default onboardingPage(plan, Dusk);
