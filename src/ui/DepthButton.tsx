import type { ComponentChildren, CSSProperties } from 'preact';
import css from './DepthButton.module.css';

interface Props {
  children: ComponentChildren;
  onClick: () => void;
  /** The colour of its face; the edge below is a darker tone of it. */
  color?: string;
  label?: string;
  disabled?: boolean;
  class?: string;
  testId?: string;
}

/** A thick button whose face sinks into its base when pressed. */
export function DepthButton({ children, onClick, color, label, disabled, class: extra = '', testId }: Props) {
  return (
    <button
      type="button"
      class={`${css.base} ${extra}`}
      style={color && ({ '--face': color } as CSSProperties)}
      aria-label={label}
      disabled={disabled}
      data-testid={testId}
      onClick={onClick}
    >
      <span class={css.face}>{children}</span>
    </button>
  );
}
