import { Icon, type IconName } from './art/icons/Icon';
import css from './IconButton.module.css';

interface Props {
  icon: IconName;
  /** Its name for screen readers. */
  label: string;
  onClick: () => void;
  /** The id of a popover that it opens and closes. */
  popover?: string;
  disabled?: boolean;
  /** Whether a soft disc lies behind the icon. */
  filled?: boolean;
  class?: string;
  testId?: string;
}

export function IconButton({
  icon,
  label,
  onClick,
  popover,
  disabled,
  filled,
  class: extra = '',
  testId,
}: Props) {
  return (
    <button
      type="button"
      class={`${css.button} ${filled ? css.filled : ''} ${extra}`}
      aria-label={label}
      disabled={disabled}
      popovertarget={popover}
      data-testid={testId}
      onClick={onClick}
    >
      <Icon name={icon} />
    </button>
  );
}
