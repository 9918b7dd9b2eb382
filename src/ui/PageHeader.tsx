import { t } from '../data/texts';
import { FitText } from './FitText';
import { IconButton } from './IconButton';
import css from './PageHeader.module.css';

interface Props {
  title: string;
  onBack: () => void;
  /** A cross in place of the arrow, for pages that lie over others. */
  closes?: boolean;
  class?: string;
}

/** The top of a page, with its title in the middle. */
export function PageHeader({ title, onBack, closes, class: extra = '' }: Props) {
  return (
    <header class={`${css.header} ${extra}`}>
      <IconButton
        icon={closes ? 'close' : 'back'}
        label={closes ? t('close') : t('back')}
        onClick={onBack}
        testId="backButton"
      />
      <h1 class={css.title}>
        <FitText>{title}</FitText>
      </h1>
    </header>
  );
}
