import { onboardingParams } from '../../config/onboarding';
import { t } from '../../data/texts';
import { IconButton } from '../../ui/IconButton';
import type { StepViewProps } from '../engine/steps';
import css from './StepHeader.module.css';

/** The way back, how far the questions have come, and the way past them. */
export function StepHeader({ flow, step }: StepViewProps) {
  const questions = flow.plan.steps.filter(({ part }) => part === 'questions');
  const place = questions.indexOf(step);
  return (
    <div class={css.header}>
      <span>
        {place > 0 && (
          <IconButton
            icon="back"
            label={t('back')}
            onClick={() => flow.back()}
            class={css.back}
            testId="onboardingBackButton"
          />
        )}
      </span>
      {place >= 0 && (
        <span
          class={css.progress}
          role="img"
          aria-label={t('onboardingProgress', { number: place + 1, count: questions.length })}
          data-testid={`onboardingStepTracker${place}Active`}
        >
          {questions.map(({ name }, i) => (
            <span key={name} data-done={i <= place} />
          ))}
        </span>
      )}
      {step.part !== 'ending' && onboardingParams.value.isSkipActive && (
        <button
          type="button"
          class={css.skip}
          data-testid="onboardingSkipButton"
          onClick={() => flow.skip(step)}
        >
          {t('welcomeScreenSkip')}
        </button>
      )}
    </div>
  );
}
