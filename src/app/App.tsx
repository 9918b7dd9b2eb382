import { PopupHost } from '../ui/popups/PopupHost';
import { Pages } from './Pages';

export function App() {
  return (
    <>
      <Pages />
      <PopupHost />
    </>
  );
}
