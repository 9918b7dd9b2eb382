import type { ComponentChildren } from 'preact';
import { Button } from '../../ui/Button';
import { FitText } from '../../ui/FitText';
import css from './EndCard.module.css';

/** The glass card on which every level ends. */
export function EndCard({ title, children }: { title: string; children: ComponentChildren }) {
  return (
    <section class={css.card} data-testid="endCard">
      <h2 class={css.title}>
        <FitText>{title}</FitText>
      </h2>
      {children}
    </section>
  );
}

interface ButtonProps {
  children: string;
  onClick: () => void;
  trailing?: ComponentChildren;
  /** The second choice of two. */
  quiet?: boolean;
  disabled?: boolean;
  testId: string;
}

export function EndButton({ quiet, ...button }: ButtonProps) {
  return <Button {...button} class={quiet ? css.quiet : css.button} />;
}
