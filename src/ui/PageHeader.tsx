import type { ComponentChildren } from 'preact';
import { t } from '../data/texts';
import { FitText } from './FitText';
import { IconButton } from './IconButton';
import css from './PageHeader.module.css';

interface Props {
  title?: string;
  /** Without it there is no back button. */
  onBack?: () => void;
  /** A cross in place of the arrow, for pages that lie over others. */
  closes?: boolean;
  /** Stands at the end of the row. */
  children?: ComponentChildren;
  class?: string;
  testId?: string;
}

/** The top of a page. The title stays in the middle whatever stands beside it. */
export function PageHeader({ title, onBack, closes, children, class: extra = '', testId }: Props) {
  return (
    <header class={`${css.header} ${extra}`}>
      <div class={css.side}>
        {onBack && (
          <IconButton
            icon={closes ? 'close' : 'back'}
            label={closes ? t('close') : t('back')}
            onClick={onBack}
            testId="backButton"
          />
        )}
      </div>
      {title && (
        <h1 class={css.title}>
          <FitText testId={testId}>{title}</FitText>
        </h1>
      )}
      <div class={`${css.side} ${css.end}`}>{children}</div>
    </header>
  );
}
