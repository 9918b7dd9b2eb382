import { t } from '../data/texts';
import { percentText } from '../games/browse/progressPercent';
import css from './StillToPlay.module.css';

interface Props {
  percent: number;
  /** Begins the name of the element. */
  name: string;
  class?: string;
}

/** The share of the levels that is still ahead. */
export function StillToPlay({ percent, name, class: extra = '' }: Props) {
  return (
    <span class={`${css.share} ${extra}`} data-testid={`${name}TopPercentage`}>
      {t('progressScreenYouAreInTop', { percentage: percentText(percent) })}
    </span>
  );
}
