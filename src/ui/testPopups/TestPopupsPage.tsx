import { goBack } from '../../platform/navigator';
import { Button } from '../Button';
import { PageHeader } from '../PageHeader';
import { AdIconsPopupHeader } from '../popups/AdIconsPopupHeader';
import { type AppPopupKind, showAppPopup } from '../popups/appPopup';
import { showMascotPopup } from '../popups/mascotPopup';
import css from './TestPopupsPage.module.css';

export interface PopupGalleryEntry {
  label: string;
  action: () => void;
}

const appPopup = (label: string, kind: AppPopupKind): PopupGalleryEntry => ({
  label,
  action: () => void showAppPopup(kind),
});

/** The popups that belong to no feature. */
export const commonEntries: readonly PopupGalleryEntry[] = [
  {
    label: 'Show Ad Popup',
    action: () => void showMascotPopup('skipAds', { header: <AdIconsPopupHeader /> }),
  },
  { label: 'Show Review Popup', action: () => void showMascotPopup('review', { closeable: false }) },
  appPopup('Show Force Update Popup', 'forceUpdate'),
  appPopup('Show Soft Update Popup', 'softUpdate'),
  appPopup('Show Notification Popup', 'notification'),
  appPopup('Show Offline Popup', 'offline'),
];

/** For testers: opens every popup with sample data. */
export default function TestPopupsPage() {
  return <PopupGallery entries={commonEntries} />;
}

export function PopupGallery({ entries }: { entries: readonly PopupGalleryEntry[] }) {
  return (
    <div class={css.page}>
      <PageHeader title="Test Popups" onBack={goBack} />
      <div class={css.list}>
        {entries.map(({ label, action }) => (
          <Button key={label} onClick={action}>
            {label}
          </Button>
        ))}
      </div>
    </div>
  );
}
