import type { ComponentChildren } from 'preact';
import { t } from '../data/texts';
import { IconButton } from './IconButton';
import css from './SkyPage.module.css';

interface Props {
  title?: string;
  onClose: () => void;
  /** Fills the page behind everything. */
  sky: ComponentChildren;
  /** Whether the sky behind the title is dark. */
  isDark?: boolean;
  children: ComponentChildren;
  closeTestId?: string;
}

/** A page before a sky, with a title and a way out. Tablets show it larger. */
export function SkyPage({ title, onClose, sky, isDark, children, closeTestId = 'closeButton' }: Props) {
  return (
    <div class={`${css.frame} ${isDark ? css.dark : ''}`}>
      <div class={css.sky}>{sky}</div>
      <header class={css.header}>
        {title && <h1 data-testid="headerTitle">{title}</h1>}
        <IconButton
          icon="close"
          label={t('close')}
          onClick={onClose}
          class={css.close}
          testId={closeTestId}
        />
      </header>
      {children}
    </div>
  );
}
