import type { OpenPage } from '../../platform/navigator';
import { OnboardingPage } from '../OnboardingPage';
import { survey2 } from './plan';

export default ({ page }: { page: OpenPage }) => <OnboardingPage page={page} plan={survey2} />;
