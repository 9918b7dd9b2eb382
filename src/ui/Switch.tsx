import css from './Switch.module.css';

interface Props {
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  /** Its name for screen readers. */
  label: string;
  disabled?: boolean;
  testId?: string;
}

export function Switch({ isOn, onChange, label, disabled, testId }: Props) {
  return (
    <button
      type="button"
      role="switch"
      class={css.switch}
      aria-checked={isOn}
      aria-label={label}
      disabled={disabled}
      data-testid={testId}
      onClick={() => onChange(!isOn)}
    />
  );
}
