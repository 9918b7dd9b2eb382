import { checkDay, clock } from '../base/clock';
import { testersCode } from '../data/testersCode';
import { push } from '../navigation/navigator';
import { showSnackBar } from '../ui/SnackBar';
import type { ViewName } from './TestersPage';

export interface Row {
  group: string;
  name: string;
  run: () => unknown;
}

const view = (name: ViewName) => () => push('/testers', { view: name });

/** All that the menu offers, in its order. Rows of a group stand together. */
export const rows: readonly Row[] = [
  { group: 'Jump', name: 'Along the path', run: view('path') },
  { group: 'Jump', name: 'To tomorrow', run: goToTomorrow },
  { group: 'Look', name: 'Log', run: view('log') },
  { group: 'Look', name: 'Configuration', run: view('config') },
  { group: 'Look', name: 'Popups', run: view('popups') },
  { group: 'Look', name: 'Pictures', run: view('art') },
  { group: 'Room', name: 'Lock it on this device', run: () => testersCode.set('') },
];

/** Until the app is loaded anew. */
function goToTomorrow(): void {
  clock.shift += 24 * 60 * 60_000;
  showSnackBar(checkDay());
}
