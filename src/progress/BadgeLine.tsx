import { t } from '../data/texts';
import { percentText } from '../games/browse/progressPercent';
import { FitText } from '../ui/FitText';
import css from './BadgeLine.module.css';
import type { Figures } from './figures';

/** The badge that was reached, and how far it is to the next one. `name` begins the names of its elements. */
export function BadgeLine({ figures: { badge, next }, name }: { figures: Figures; name: string }) {
  return (
    <>
      <span class={css.badge} data-testid={`${name}LevelStatus`}>
        {t(badge)}
      </span>
      <span class={css.rest}>
        <FitText maxLines={2} testId={`${name}RemainingStatus`}>
          {next
            ? t('progressLevelStatusRemaining', {
                percentage: percentText(next.percent),
                nextBadge: t(next.badge),
              })
            : t('progressLevelYouAreMaster')}
        </FitText>
      </span>
    </>
  );
}
