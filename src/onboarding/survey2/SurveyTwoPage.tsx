import { useEffect } from 'preact/hooks';
import type { OpenPage } from '../../navigation/navigator';
import { OnboardingPage } from '../OnboardingPage';
import { survey2 } from './plan';

export default function SurveyTwoPage({ page }: { page: OpenPage }) {
  // While the welcome is read. Where it fails, the questions try again.
  useEffect(() => void import('./pictures').catch(() => {}), []);
  return <OnboardingPage page={page} plan={survey2} />;
}
