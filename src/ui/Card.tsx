import type { ComponentChildren } from 'preact';
import css from './Card.module.css';

interface Props {
  children: ComponentChildren;
  /** Makes the whole card a button. */
  onClick?: () => void;
  /** Its name for screen readers where its text isn't enough. */
  label?: string;
  class?: string;
  testId?: string;
}

/** A white, rounded piece of a page. */
export function Card({ children, onClick, label, class: extra = '', testId }: Props) {
  if (!onClick) {
    return (
      <div class={`${css.card} ${extra}`} data-testid={testId}>
        {children}
      </div>
    );
  }
  return (
    <button
      type="button"
      class={`${css.card} ${css.pressable} ${extra}`}
      aria-label={label}
      data-testid={testId}
      onClick={onClick}
    >
      {children}
    </button>
  );
}
