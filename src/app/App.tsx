import { useEffect } from 'preact/hooks';
import { PopupHost } from '../ui/popups/PopupHost';
import { ignoreSecondTaps } from '../ui/secondTaps';
import { useScope } from '../ui/useScope';
import { PageStack } from './PageStack';

export function App() {
  const scope = useScope();
  useEffect(() => ignoreSecondTaps(scope), []);
  return (
    <>
      <PageStack />
      <PopupHost />
    </>
  );
}
