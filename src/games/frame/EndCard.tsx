import type { ComponentChildren } from 'preact';
import { useId } from 'preact/hooks';
import { Button } from '../../ui/Button';
import { FitText } from '../../ui/FitText';
import { useFocusAtOnce } from '../../ui/useFocusAtOnce';
import css from './EndCard.module.css';

interface PanelProps {
  /** Stands above the card, from the first moment on. */
  picture: ComponentChildren;
  /** The card, once it is there. */
  children: ComponentChildren;
  /** Sets `--gap` between the two and `--card`, the card's height. */
  class?: string;
  testId: string;
}

/** Stands in place of the board when a level has ended. */
export function EndPanel({ picture, children, class: extra = '', testId }: PanelProps) {
  return (
    <div class={`${css.panel} ${extra}`} data-testid={testId}>
      {picture}
      <div class={css.place}>{children}</div>
    </div>
  );
}

interface CardProps {
  title: string;
  /** What there is to say or to show. The buttons follow as `children`. */
  info: ComponentChildren;
  children: ComponentChildren;
  class?: string;
}

/** The glass card on which every level ends. */
export function EndCard({ title, info, children, class: extra = '' }: CardProps) {
  const card = useFocusAtOnce<HTMLElement>();
  const [name, description] = [useId(), useId()];
  return (
    <section
      ref={card}
      class={`${css.card} ${extra}`}
      tabIndex={-1}
      aria-labelledby={name}
      aria-describedby={description}
      data-testid="endCard"
    >
      <h2 id={name} class={css.title}>
        <FitText>{title}</FitText>
      </h2>
      <div id={description}>{info}</div>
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
