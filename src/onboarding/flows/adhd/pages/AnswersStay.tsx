import { t } from '../../../../data/texts';
import { Icon } from '../../../../ui/art/icons/Icon';
import type { StepViewProps } from '../../../engine/steps';
import { Options } from '../../../views/Options';
import css from './AnswersStay.module.css';

/** The answers to a question about health or age, with a word of comfort. */
export const AnswersStay = (props: StepViewProps) => (
  <>
    <Options {...props} />
    <p class={css.stay}>
      <Icon name="lock" />
      {t('onboardingAnswersStay')}
    </p>
  </>
);
