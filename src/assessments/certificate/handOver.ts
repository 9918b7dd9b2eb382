import { clock } from '../../base/clock';
import { t } from '../../data/texts';
import { logMonitoringMessage } from '../../monitoring/log';
import { showSnackBar } from '../../ui/SnackBar';

/** The browser may ask for the file a moment after the tap. */
const keptFor = 60_000;

/** Puts a copy among the device's downloads. Answers whether it could. */
export function downloadCertificate(file: File, typeWord: string): boolean {
  try {
    const link = document.createElement('a');
    link.href = URL.createObjectURL(file);
    link.download = `Vexaro_${typeWord}${clock.now()}.pdf`;
    link.click();
    setTimeout(() => URL.revokeObjectURL(link.href), keptFor);
    showSnackBar(t('certificateDownloadSuccessMesage'));
    return true;
  } catch (error) {
    logMonitoringMessage(`Error saving certificate: ${error}`);
    showSnackBar(t('certificateDownloadNotAllowedMesage'));
    return false;
  }
}

export const canShareFile = (file: File): boolean => navigator.canShare?.({ files: [file] }) ?? false;

export async function shareCertificate(file: File, typeWord: string): Promise<void> {
  try {
    await navigator.share({ files: [file], title: `Vexaro_${typeWord}.pdf` });
  } catch (error) {
    // Who closes the sheet has changed their mind.
    if ((error as Error).name === 'AbortError') return;
    logMonitoringMessage(`Error sharing certificate: ${error}`);
    showSnackBar(t('certificateFailed'));
  }
}
