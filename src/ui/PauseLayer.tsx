import type { ComponentChildren } from 'preact';
import { t } from '../data/texts';
import { Icon, type IconName } from './art/icons/Icon';
import { FitText } from './FitText';
import type { FitGroup } from './fitter';
import css from './PauseLayer.module.css';
import { useFocusAtOnce } from './useFocusAtOnce';

/** Lies over what is paused. */
export function PauseLayer({ children }: { children: ComponentChildren }) {
  const menu = useFocusAtOnce<HTMLElement>();
  return (
    <nav ref={menu} class={css.page} tabIndex={-1} aria-label={t('gameHeaderPause')} data-testid="pausePage">
      {children}
    </nav>
  );
}

interface RowProps {
  icon: IconName;
  /** Its label. */
  children: string;
  onClick: () => void;
  /** Gives it a colour of its own. */
  kind?: string;
  group: FitGroup;
  testId: string;
}

export function PauseRow({ icon, children, onClick, kind, group, testId }: RowProps) {
  return (
    <button type="button" class={css.row} data-kind={kind} data-testid={testId} onClick={onClick}>
      <FitText group={group}>{children}</FitText>
      <Icon name={icon} class={css.icon} />
    </button>
  );
}
