import { useLayoutEffect, useRef } from 'preact/hooks';
import { today } from '../base/clock';
import { t } from '../data/texts';
import { Chest } from '../ui/art/motion/Chest';
import { Confetti } from '../ui/art/motion/Confetti';
import { Button } from '../ui/Button';
import css from './CompletedTasks.module.css';
import { chestOf } from './chests';

interface Props {
  /** Whether the user has just opened the last chest. */
  isNew: boolean;
  onContinue: () => void;
}

/** Replaces the tasks once all chests are open. */
export function CompletedTasks({ isNew, onContinue }: Props) {
  const card = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    if (isNew) card.current!.focus({ preventScroll: true });
  }, []);
  return (
    <section
      ref={card}
      class={css.card}
      tabIndex={-1}
      aria-label={t('dailyTaskResultTitle')}
      data-new={isNew}
      data-testid="dailyTaskResult"
    >
      <Confetti />
      <Chest look={chestOf(today.value)} size={190} class={css.chest} />
      <h2>{t('dailyTaskResultTitle')}</h2>
      <p>{t('dailyTaskResultSubtitle')}</p>
      <Button size="large" testId="dailyTaskContinue" onClick={onContinue}>
        {t('continueText')}
      </Button>
    </section>
  );
}
