import type { ComponentChildren } from 'preact';
import { t } from '../../data/texts';
import { Vimzo } from '../../ui/art/vimzo/Vimzo';
import { FitText } from '../../ui/FitText';
import type { StepViewProps } from '../engine/steps';
import css from './AskingClose.module.css';

interface Props extends StepViewProps {
  /** The mascot keeps still. */
  isStill?: boolean;
  /** Stands on the mascot, which is 200 units wide and high. */
  children?: ComponentChildren;
}

/** Few answers leave the mascot the room to come close and ask from below. */
export function AskingClose({ step, isStill, children }: Props) {
  return (
    <div class={css.asking}>
      <h1 class={css.bubble} tabIndex={-1}>
        <FitText maxLines={2} testId={step.titleKey}>
          {t(step.title)}
        </FitText>
      </h1>
      <div class={css.room}>
        <div class={css.figure}>
          <Vimzo pose={step.pose} size={200} calm={isStill} class={css.mascot} />
          {children}
        </div>
      </div>
    </div>
  );
}
