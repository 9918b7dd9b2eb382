import type { TestType } from '../../config/names';
import { t } from '../../data/texts';
import { dueBadges } from '../../device/badges';
import { Badge } from '../../ui/Badge';
import { FitText } from '../../ui/FitText';
import { TestEmblem } from '../emblems/TestEmblem';
import css from './SuggestedTestBanner.module.css';
import { openSuggestedTest } from './sections';
import { durationText, questionCountText } from './texts';

/** The test of the day, above all others. */
export function SuggestedTestBanner({ test }: { test: TestType }) {
  return (
    <section data-testid="testOfTheDay">
      <Badge kind="banner" shown={dueBadges.value.includes('todayTestsBanner')} class={css.place}>
        <div class={css.card}>
          <svg
            class={css.scene}
            viewBox="0 0 335 148"
            preserveAspectRatio="xMaxYMax slice"
            aria-hidden="true"
          >
            <circle cx="262" cy="62" r="112" fill="#6d4fc0" />
            <circle cx="262" cy="62" r="78" fill="#8b6fe0" opacity=".7" />
            <path d="M-3000 148V122H0C70 92 150 100 210 118S300 124 335 108V148z" fill="#3f2a80" />
            <ellipse cx="260" cy="138" rx="52" ry="8" fill="#241556" opacity=".5" />
          </svg>
          <div class={css.text}>
            <h2 class={css.kind}>{t('testsScreenSuggestedForYou')}</h2>
            <p class={css.title}>
              <FitText maxLines={2}>{t(test)}</FitText>
            </p>
            <p class={css.facts}>
              {durationText(test)} • {questionCountText(test)}
            </p>
            <button
              type="button"
              class={css.open}
              aria-label={`${t('testCardWidgetTakeTest')}: ${t(test)}`}
              data-testid="featuredTestButton"
              onClick={() => openSuggestedTest(test)}
            >
              {t('testCardWidgetTakeTest')}
            </button>
          </div>
          <TestEmblem test={test} class={css.emblem} />
        </div>
      </Badge>
    </section>
  );
}
