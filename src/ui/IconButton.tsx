import { Icon, type IconName } from './art/icons/Icon';
import css from './IconButton.module.css';

interface Props {
  icon: IconName;
  /** Its name for screen readers. */
  label: string;
  onClick: () => void;
  /** The id of a popover that it opens and closes. */
  popover?: string;
  class?: string;
  testId?: string;
}

export function IconButton({ icon, label, onClick, popover, class: extra = '', testId }: Props) {
  return (
    <button
      type="button"
      class={`${css.button} ${extra}`}
      aria-label={label}
      popovertarget={popover}
      data-testid={testId}
      onClick={onClick}
    >
      <Icon name={icon} />
    </button>
  );
}
