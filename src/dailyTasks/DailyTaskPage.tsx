import { useSignal } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { addDays, clock, today } from '../base/clock';
import { change } from '../data/store';
import { t } from '../data/texts';
import { openGame } from '../games/openGame';
import { type EventName, type EventParams, logAnalyticsEvent } from '../gateway/events';
import { type OpenPage, popUntil } from '../navigation/navigator';
import { selectTab } from '../navigation/tabs';
import { roadmap } from '../roadmap/model/roadmap';
import { openGamesOf } from '../roadmap/model/rules';
import { nextTodayGame } from '../today/plan';
import { Icon } from '../ui/art/icons/Icon';
import { Chest } from '../ui/art/motion/Chest';
import { Confetti } from '../ui/art/motion/Confetti';
import { Button } from '../ui/Button';
import { SkyPage } from '../ui/SkyPage';
import css from './DailyTaskPage.module.css';
import type { DailyTask } from './generate';
import { dayStateOf, Shore } from './Shore';
import { openedOn } from './store';
import { TaskCard } from './TaskCard';
import { keepTasks, todayTasks } from './tasks';

const leave = () => popUntil('/tabbar');
/** The last chest is looked at before the day is called done. */
const lastLook = 3000;

/** Three tasks of the day, and the chests that they open. */
export default function DailyTaskPage({ page }: { page: OpenPage }) {
  const tasks = todayTasks.value;
  const isDone = tasks.length > 0 && tasks.every(({ state }) => state === 'claimed');
  const showsResult = useSignal(isDone);
  const dayState = dayStateOf();
  const log = (name: EventName, params: EventParams = {}) =>
    logAnalyticsEvent(name, { ...params, dayState, daySequence: todayTasks.peek()[0]?.task.dayIndex });

  useEffect(() => {
    openedOn.set(today.peek());
    void change(entries => keepTasks(entries, { day: today.peek(), time: clock.now() }));
    log(showsResult.peek() ? 'daily_task_bundle_completed_view' : 'daily_task_detail_screen_viewed');
  }, [today.value]);
  useEffect(() => {
    if (!isDone) {
      showsResult.value = false;
      return;
    }
    if (showsResult.peek()) return;
    log('daily_task_bundle_completed');
    return page.scope.after(lastLook, () => {
      showsResult.value = true;
    });
  }, [isDone]);

  const close = () => {
    log(showsResult.peek() ? 'daily_task_bundle_completed_closed' : 'daily_task_detail_screen_closed');
    leave();
  };
  return (
    <SkyPage
      title={t('dailyTaskTitle')}
      isDark={dayState !== 'day'}
      onClose={close}
      sky={<Shore state={dayState} />}
    >
      <TimeLeft page={page} />
      {showsResult.value ? (
        <section class={css.result} data-testid="dailyTaskResult">
          <Confetti />
          <Chest size={190} />
          <h2>{t('dailyTaskResultTitle')}</h2>
          <p>{t('dailyTaskResultSubtitle')}</p>
          <Button
            size="large"
            testId="dailyTaskContinue"
            onClick={() => {
              log('daily_task_bundle_completed_continue');
              close();
            }}
          >
            {t('continueText')}
          </Button>
        </section>
      ) : (
        <ul class={css.tasks}>
          {tasks.map((each, i) => (
            <TaskCard
              key={each.task.id}
              of={each}
              index={i}
              log={name => log(name, { taskType: each.task.type, taskOrder: i })}
              onPlay={() => playFor(each.task)}
            />
          ))}
        </ul>
      )}
    </SkyPage>
  );
}

/** To the game that brings the day or the path on, and so the task. */
function playFor({ type }: DailyTask): void {
  leave();
  if (type === 'certificationChallenge') {
    selectTab('tests');
    return;
  }
  const bundle = roadmap.current.peek();
  const game = nextTodayGame.peek() ?? (bundle && openGamesOf(bundle)[0]);
  if (game) openGame(game, 'topButton');
  else selectTab('games');
}

/** Until midnight, when these tasks are over. */
function TimeLeft({ page }: { page: OpenPage }) {
  const minutes = useSignal(minutesLeft());
  useEffect(
    () =>
      page.scope.every(10_000, () => {
        minutes.value = minutesLeft();
      }),
    [],
  );
  const [hours, rest] = [Math.floor(minutes.value / 60), minutes.value % 60];
  const parts = [
    (hours > 0 || rest === 0) && t('dailyTaskTimerHours', { hours }),
    rest > 0 && t('dailyTaskTimerMinutes', { minutes: rest }),
  ];
  return (
    <p class={css.time}>
      <Icon name="clock" />
      {t('dailyTaskTimeLeft', { time: parts.filter(Boolean).join(' ') })}
    </p>
  );
}

/** The last minute counts until its end. */
function minutesLeft(): number {
  const midnight = new Date(`${addDays(today.peek(), 1)}T00:00:00`).getTime();
  return Math.max(1, Math.ceil((midnight - clock.now()) / 60_000));
}
