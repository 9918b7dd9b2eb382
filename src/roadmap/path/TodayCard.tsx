import { t } from '../../data/texts';
import { doneTodayGames, nextTodayGame, todayGames } from '../../today/plan';
import { Flame } from '../../ui/art/motion/Flame';
import { FitText } from '../../ui/FitText';
import css from './RoadmapHome.module.css';

export const todayCardId = 'todayCard';

/** What is left of the day's games. A tap plays the next one. */
export function TodayCard({ onClick }: { onClick: () => void }) {
  const done = doneTodayGames.value;
  const left = todayGames.value.length - done.length;
  const text = left === 0 ? t('streakMaintained') : t('completeXGames', { count: left });
  const next = nextTodayGame.value;
  return (
    <button
      type="button"
      id={todayCardId}
      class={css.today}
      aria-label={next ? `${text}. ${t(next)}` : text}
      data-testid="dailyStreakCard"
      onClick={onClick}
    >
      <span class={css.progress}>
        <FitText>{text}</FitText>
        <span class={css.bars}>
          {todayGames.value.map((game, i) => (
            <i key={game} data-done={i < done.length || undefined} />
          ))}
        </span>
      </span>
      <Flame size={34} look={left === 0 ? 'lit' : 'past'} play={false} />
    </button>
  );
}
