import { localizedDigits, t } from '../data/texts';
import { push } from '../navigation/navigator';
import { Flame } from '../ui/art/motion/Flame';
import { logStreakEvent, logStreakPageView } from './events';
import { streak } from './model/streak';
import css from './StreakChip.module.css';

/** The days in a row, in the header of the home. It leads to the streak's page. */
export function StreakChip() {
  const { length, goal, isTodayDone } = streak.value;
  // It flares where today counts: without a goal, or for the last day that a goal still needs.
  const flares = !goal || (length === goal.days - 1 && !isTodayDone);
  return (
    <button
      type="button"
      class={css.chip}
      data-empty={length === 0 || undefined}
      aria-label={t('streakLabel', { count: length })}
      data-testid="streakChip"
      onClick={() => {
        logStreakEvent('click_streak_icon');
        void push('/streakPage');
        logStreakPageView();
      }}
    >
      <Flame size={22} look={length > 0 ? 'lit' : 'past'} play={length > 0 && flares} />
      <span>
        {/* Set apart, or the browser takes both for one number that runs from left to right everywhere. */}
        <bdi>{localizedDigits(String(length))}</bdi>
        {goal && <small>/{localizedDigits(String(goal.days))}</small>}
      </span>
    </button>
  );
}
