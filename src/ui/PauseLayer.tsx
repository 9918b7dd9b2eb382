import type { ComponentChildren } from 'preact';
import { t } from '../data/texts';
import { Icon, type IconName } from './art/icons/Icon';
import { SleepingVimzo } from './art/vimzo/limp/SleepingVimzo';
import { FitText } from './FitText';
import type { FitGroup } from './fitter';
import css from './PauseLayer.module.css';
import { useFocusAtOnce } from './useFocusAtOnce';

interface Props {
  /** The colour of Vimzo's blanket. */
  blanket: string;
  /** The way back, then all else. */
  children: ComponentChildren;
}

/** Night falls over what is paused, and Vimzo nods off. */
export function PauseLayer({ blanket, children }: Props) {
  const menu = useFocusAtOnce<HTMLElement>();
  return (
    <nav ref={menu} class={css.page} tabIndex={-1} aria-label={t('gameHeaderPause')} data-testid="pausePage">
      <SleepingVimzo blanket={blanket} class={css.bed} />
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
  const leadsBack = kind === 'continue';
  return (
    <button type="button" class={css.row} data-kind={kind} data-testid={testId} onClick={onClick}>
      <Icon name={icon} class={css.icon} />
      <FitText group={leadsBack ? undefined : group} maxLines={leadsBack ? 1 : 2}>
        {children}
      </FitText>
    </button>
  );
}
