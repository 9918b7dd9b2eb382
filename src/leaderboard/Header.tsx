import type { RefObject } from 'preact';
import { formatNumber, t } from '../data/texts';
import { Icon } from '../ui/art/icons/Icon';
import { FitText } from '../ui/FitText';
import { logBoardEvent, measure, rowsOf } from './board';
import css from './Header.module.css';
import { SortButton } from './SortButton';
import { explainBoard } from './welcome';

export function Header({ helpRef }: { helpRef: RefObject<HTMLButtonElement> }) {
  const others = rowsOf(measure.value).length - 1;
  return (
    <header class={css.header}>
      <div class={css.titles}>
        <h1>
          <FitText testId="headerTitle">{t('leaderboardTitle')}</FitText>
        </h1>
        <p>
          <FitText minFontSize={11}>{t('leaderboardPlayers', { count: formatNumber(others) })}</FitText>
        </p>
      </div>
      <button
        ref={helpRef}
        type="button"
        class={css.button}
        aria-label={t('leaderboardHowItWorks')}
        data-testid="leaderboardTooltipButton"
        onClick={event => {
          logBoardEvent('leaderboard_tutorial_clicked');
          void explainBoard(event.currentTarget);
        }}
      >
        <Icon name="howTo" />
      </button>
      <SortButton class={css.button} />
    </header>
  );
}
