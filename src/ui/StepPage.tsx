import type { ComponentChildren } from 'preact';
import { t } from '../data/texts';
import { Button } from './Button';
import { FadeIn } from './entrances';
import css from './StepPage.module.css';

interface Props {
  /** The bar with back, progress and skip. */
  topBar?: ComponentChildren;
  title?: string;
  /** Stands above the title. */
  icon?: ComponentChildren;
  /** `top`: on the background; `sheet`: at the head of the white sheet. */
  titlePlace?: 'top' | 'sheet';
  /** Stands in the upper part, below the bar and the title. */
  scene?: ComponentChildren;
  /** Which part takes the room: the sheet with the step's content, or the scene above it. */
  lead?: 'sheet' | 'scene';
  /** Fills the page behind everything. */
  background?: ComponentChildren;
  /** What the step asks or shows. */
  children: ComponentChildren;
  buttonLabel?: string;
  onNext?: () => void;
  nextDisabled?: boolean;
  /** Fades the button in after so many milliseconds. */
  buttonDelayMs?: number;
  /** Replaces the button. */
  footer?: ComponentChildren;
  /** Stands below the button. */
  smallPrint?: ComponentChildren;
  class?: string;
}

/** A step of a questionnaire: a scene with a title, and a white sheet with the step's content and the button. */
export function StepPage(props: Props) {
  const { topBar, title, icon, titlePlace = 'top', scene, lead = 'sheet', background } = props;
  const { children, footer, smallPrint, class: extra = '' } = props;
  const heading = (title || icon) && (
    <div class={`${css.heading} ${css[titlePlace]}`}>
      {icon}
      {title && <h1 data-testid="stepTitle">{title}</h1>}
    </div>
  );
  return (
    <div class={`${css.page} ${extra}`} data-lead={lead}>
      <div class={css.background}>{background}</div>
      <div class={css.scene}>
        {topBar}
        {titlePlace === 'top' && heading}
        {scene}
      </div>
      <div class={css.sheet}>
        <div class={css.content}>
          {titlePlace === 'sheet' && heading}
          {children}
        </div>
        <div class={css.foot}>
          {footer ?? <NextButton {...props} />}
          {smallPrint}
        </div>
      </div>
    </div>
  );
}

function NextButton({ buttonLabel, onNext, nextDisabled, buttonDelayMs }: Props) {
  if (!onNext) return null;
  const button = (
    <Button size="large" onClick={onNext} disabled={nextDisabled} testId="nextButton">
      {buttonLabel ?? t('continueText')}
    </Button>
  );
  if (buttonDelayMs === undefined) return button;
  return (
    <FadeIn durationMs={600} delayMs={buttonDelayMs} curve="ease-in">
      {button}
    </FadeIn>
  );
}
