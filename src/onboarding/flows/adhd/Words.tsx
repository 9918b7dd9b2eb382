import type { ComponentChildren } from 'preact';
import { t } from '../../../data/texts';
import type { Step } from '../../engine/steps';
import css from './Words.module.css';

interface Props {
  step: Step;
  /** By itself the step's. */
  title?: ComponentChildren;
  children: string;
}

/** On the sheet: what the page is about, and a sentence more. */
export const Words = ({ step, title = t(step.title), children }: Props) => (
  <div class={css.words}>
    <h1 tabIndex={-1} data-testid={step.titleKey}>
      {title}
    </h1>
    <p>{children}</p>
  </div>
);
