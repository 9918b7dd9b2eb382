import { signal } from '@preact/signals';
import { Scope } from '../../base/scope';
import { isVersionBelow } from '../../base/version';
import { forceUpdateVersion, latestRelease } from '../../config/app';
import { t } from '../../data/texts';
import { activateWaiting, loadUpdate, updateWaiting } from '../../device/serviceWorker';
import { recordError } from '../../monitoring/log';
import { showSnackBar } from '../../ui/SnackBar';
import type { HomeStep } from './queue';

const activationTime = 10_000;

/** A newer version is offered once in a run, whichever way. */
const wasOffered = signal(false);

export const forcedUpdate: HomeStep = {
  isDue: () => !wasOffered.value && isVersionBelow(__APP_VERSION__, forceUpdateVersion.value),
  open: () => offerUpdate('forceUpdate'),
};

export const softUpdate: HomeStep = {
  isDue: () =>
    !wasOffered.value && (updateWaiting.value || isVersionBelow(__APP_VERSION__, latestRelease.value)),
  open: () => offerUpdate('softUpdate'),
};

async function offerUpdate(kind: 'forceUpdate' | 'softUpdate'): Promise<void> {
  wasOffered.value = true;
  const { showAppPopup } = await import('../../ui/popups/appPopup');
  await showAppPopup(kind, {
    closeable: kind === 'softUpdate',
    onPositiveTap: async close => {
      await update();
      // Still here: nobody is kept from playing by an update that can't be had.
      close();
      showSnackBar(t('updateNotFound'));
    },
  });
}

/** Ends with a reload, or comes back when there is no newer version to be had. */
async function update(): Promise<void> {
  try {
    if (!(await loadUpdate())) return;
    activateWaiting();
    await new Scope().wait(activationTime);
  } catch (error) {
    recordError(error, 'update');
  }
}
