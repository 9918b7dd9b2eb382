import { Icon, type IconName } from '../ui/art/icons/Icon';
import css from './NightButton.module.css';

interface Props {
  icon: IconName;
  /** Accessible name. */
  label: string;
  onClick: () => void;
  testId?: string;
}

/** The round button at the top of a night page. */
export function NightButton({ icon, label, onClick, testId }: Props) {
  return (
    <button type="button" class={css.button} aria-label={label} data-testid={testId} onClick={onClick}>
      <Icon name={icon} />
    </button>
  );
}
