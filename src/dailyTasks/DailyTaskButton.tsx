import { dailyTaskParams } from '../config/features';
import { localizedDigits, t } from '../data/texts';
import { push } from '../navigation/navigator';
import { Chest } from '../ui/art/motion/Chest';
import css from './DailyTaskButton.module.css';
import { logChestsOpened } from './events';
import { todayTasks } from './tasks';

/** The chest at home. A dot tells how many chests can be opened now. */
export function DailyTaskButton({ class: look = '' }: { class?: string }) {
  const tasks = todayTasks.value;
  if (!dailyTaskParams.value.isActive || tasks.length === 0) return null;
  const count = (wanted: string) => tasks.filter(({ state }) => state === wanted).length;
  const [done, ready] = [count('claimed'), count('reached')];
  return (
    <button
      type="button"
      class={`${css.button} ${look}`}
      aria-label={t('dailyTaskButton', { done, total: tasks.length })}
      data-testid="dailyTaskButton"
      onClick={() => {
        logChestsOpened();
        void push('/dailyTask');
      }}
    >
      <Chest size={32} isOpen={done === tasks.length} play={false} />
      {ready > 0 && <span class={css.ready}>{localizedDigits(String(ready))}</span>}
    </button>
  );
}
