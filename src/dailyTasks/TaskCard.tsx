import { useState } from 'preact/hooks';
import { formatNumber, formatShare, t } from '../data/texts';
import { Chest } from '../ui/art/motion/Chest';
import { ScoreCoin } from '../ui/art/motion/ScoreCoin';
import { Button } from '../ui/Button';
import { ProgressLine } from '../ui/ProgressLine';
import { playAppSound } from '../ui/sound/sound';
import { vibrate } from '../ui/sound/vibrate';
import type { DailyTask } from './generate';
import css from './TaskCard.module.css';
import { claimTask, type TaskState } from './tasks';

export function describe({
  type,
  targetDuration = 0,
  targetLevelCount: count = 0,
  targetScore = 0,
}: DailyTask) {
  const minutes = Math.floor(targetDuration / 60);
  switch (type) {
    case 'playtimePower':
      return t('dailyTaskPlaytimePowerDescription', { minutes });
    case 'levelRush':
      return t('dailyTaskLevelRushDescription', { count });
    case 'timeAttack':
      return t('dailyTaskTimeAttackDescription', { count, minutes });
    case 'scoreSurge':
      return t('dailyTaskScoreSurgeDescription', { score: formatNumber(targetScore) });
    case 'morningRush':
      return t('dailyTaskMorningRushDescription', { count });
    case 'nightGrind':
      return t('dailyTaskNightGrindDescription', { count });
    case 'streakMaster':
      return t('dailyTaskStreakMasterDescription');
    case 'certificationChallenge':
      return t('dailyTaskCertificationChallengeDescription');
  }
}

interface Props {
  of: TaskState;
  index: number;
  log: (
    name: 'daily_task_claim_button_clicked' | 'daily_task_reward_collected' | 'daily_task_clicked',
  ) => void;
  /** Leads to where the task can be done. */
  onPlay: () => void;
}

/** One task of the day: how far it is, then its chest. */
export function TaskCard({ of: { task, progress, state }, index, log, onPlay }: Props) {
  const [opens, setOpens] = useState(false);
  const claim = async () => {
    log('daily_task_claim_button_clicked');
    setOpens(true);
    if (!(await claimTask(task.id))) return;
    log('daily_task_reward_collected');
    playAppSound('bonus');
    vibrate('medium');
  };
  const isOpen = state === 'claimed';
  return (
    <li class={css.card} data-state={state} data-testid={`dailyTaskCard${index}`}>
      <div class={css.told}>
        <h2>{describe(task)}</h2>
        {state === 'open' && (
          <button
            type="button"
            class={css.way}
            data-testid={`dailyTaskPlay${index}`}
            onClick={() => {
              log('daily_task_clicked');
              onPlay();
            }}
          >
            <Progress task={task} progress={progress} />
          </button>
        )}
        {state === 'missed' && <p class={css.missed}>{t('dailyTaskTimesUp')}</p>}
        {state === 'reached' && (
          <Button onClick={() => void claim()} testId={`dailyTaskClaim${index}`}>
            {t('claim')}
          </Button>
        )}
        {isOpen && (
          <p class={css.reward}>
            <ScoreCoin size={26} play={false} />+{formatNumber(task.rewardAmount)}
          </p>
        )}
      </div>
      <Chest
        size={isOpen || state === 'reached' ? 88 : 78}
        isOpen={isOpen}
        play={isOpen && opens}
        class={css.chest}
      />
    </li>
  );
}

function Progress({ task, progress }: { task: DailyTask; progress: number }) {
  const unit = task.type === 'playtimePower' ? 60 : 1;
  const [done, all] = [progress, task.targetProgress].map(value => Math.floor(value / unit));
  return (
    <>
      <ProgressLine share={progress / task.targetProgress} from={0} class={css.bar} />
      <span class={css.count}>{formatShare(done!, all!)}</span>
    </>
  );
}
