import { effect } from '@preact/signals';
import type { Scope } from '../base/scope';
import { type StorageState, storageState } from '../data/store';
import { type TextKey, t } from '../data/texts';
import { showSnackBar } from '../ui/SnackBar';

const messages: Partial<Record<StorageState, TextKey>> = {
  opening: 'storageDelayed',
  delayed: 'storageDelayed',
  full: 'storageFull',
  unavailable: 'storageRefused',
};

/** Shows a message if data can't be saved. Call it once the app has stopped waiting for the store to open. */
export function followStorage(scope: Scope): void {
  scope.add(
    effect(() => {
      const message = messages[storageState.value];
      // At the bottom it would hide the button of the first page.
      if (message) showSnackBar(t(message), 'top');
    }),
  );
}
