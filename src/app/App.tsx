import { PopupHost } from '../ui/popups/PopupHost';
import { PageStack } from './PageStack';

export function App() {
  return (
    <>
      <PageStack />
      <PopupHost />
    </>
  );
}
