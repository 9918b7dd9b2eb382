import { Icon } from './art/icons/Icon';
import { FitText } from './FitText';
import css from './PulsingButton.module.css';

interface Props {
  children: string;
  onClick: () => void;
  testId?: string;
}

/** A call to go on: an arrow after the label and a halo that pulses behind. */
export function PulsingButton({ children, onClick, testId }: Props) {
  return (
    <button type="button" class={css.button} onClick={onClick} data-testid={testId}>
      <span class={css.face}>
        <FitText>{children}</FitText>
        <Icon name="next" class={css.arrow} />
      </span>
    </button>
  );
}
