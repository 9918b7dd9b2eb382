import { formatNumber, t } from '../data/texts';
import { FitText } from '../ui/FitText';
import { IconButton } from '../ui/IconButton';
import { logBoardEvent, measure, rowsOf } from './board';
import css from './Header.module.css';
import { SortButton } from './SortButton';
import { explainBoard } from './welcome';

export function Header() {
  const others = rowsOf(measure.value).length - 1;
  return (
    <header class={css.header} data-single-taps>
      <div class={css.titles}>
        <h1>
          <FitText testId="headerTitle">{t('leaderboardTitle')}</FitText>
        </h1>
        <p>
          <FitText minFontSize={11}>{t('leaderboardPlayers', { count: formatNumber(others) })}</FitText>
        </p>
      </div>
      <IconButton
        icon="howTo"
        label={t('leaderboardHowItWorks')}
        testId="leaderboardTooltipButton"
        onClick={() => {
          logBoardEvent('leaderboard_tutorial_clicked');
          void explainBoard();
        }}
      />
      <SortButton class={css.sort} />
    </header>
  );
}
