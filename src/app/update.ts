import { effect } from '@preact/signals';
import type { Scope } from '../base/scope';
import { isVersionBelow } from '../base/version';
import { forceUpdateVersion, latestRelease } from '../config/app';
import { t } from '../data/texts';
import { recordError } from '../monitoring/log';
import { currentRoute } from '../platform/navigator';
import { activateWaiting, loadUpdate, updateWaiting } from '../platform/serviceWorker';
import { openPopups } from '../ui/popups/stack';
import { showSnackBar } from '../ui/SnackBar';

const calmTime = 500;
const activationTime = 10_000;

/** Offers a newer version once in this run, when the user is at home and nothing else asks for attention. */
export function followUpdates(scope: Scope): void {
  let wasOffered = false;
  scope.add(
    effect(() => {
      const isCalm = currentRoute.value === '/tabbar' && openPopups.value.length === 0;
      const kind = dueUpdate();
      if (wasOffered || !isCalm || !kind) return;
      return scope.after(calmTime, () => {
        wasOffered = true;
        void offerUpdate(kind, scope);
      });
    }),
  );
}

function dueUpdate(): 'forceUpdate' | 'softUpdate' | undefined {
  if (isVersionBelow(__APP_VERSION__, forceUpdateVersion.value)) return 'forceUpdate';
  const isOld = updateWaiting.value || isVersionBelow(__APP_VERSION__, latestRelease.value);
  return isOld ? 'softUpdate' : undefined;
}

async function offerUpdate(kind: 'forceUpdate' | 'softUpdate', scope: Scope): Promise<void> {
  const { showAppPopup } = await import('../ui/popups/appPopup');
  await showAppPopup(kind, {
    closeable: kind === 'softUpdate',
    onPositiveTap: async close => {
      await update(scope);
      // Still here: nobody is kept from playing by an update that can't be had.
      close();
      showSnackBar(t('updateNotFound'));
    },
  });
}

/** Ends with a reload, or comes back when there is no newer version to be had. */
async function update(scope: Scope): Promise<void> {
  try {
    if (!(await loadUpdate())) return;
    activateWaiting();
    await scope.wait(activationTime);
  } catch (error) {
    recordError(error, 'update');
  }
}
