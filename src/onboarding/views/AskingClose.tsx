import { t } from '../../data/texts';
import { Vimzo } from '../../ui/art/vimzo/Vimzo';
import { FitText } from '../../ui/FitText';
import type { StepViewProps } from '../engine/steps';
import css from './AskingClose.module.css';

/** Few answers leave the mascot the room to come close and ask from below. */
export function AskingClose({ step }: StepViewProps) {
  return (
    <div class={css.asking}>
      <h1 class={css.bubble} tabIndex={-1}>
        <FitText maxLines={2} testId={step.titleKey}>
          {t(step.title)}
        </FitText>
      </h1>
      <div class={css.room}>
        <div class={css.figure}>
          <Vimzo pose={step.pose} size={200} class={css.mascot} />
        </div>
      </div>
    </div>
  );
}
