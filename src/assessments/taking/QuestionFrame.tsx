import type { ComponentChildren } from 'preact';
import { useFocusAtOnce } from '../../ui/useFocusAtOnce';
import css from './QuestionFrame.module.css';

interface Props {
  /** The way to it through the test. It comes in from there. */
  lastStep: 1 | -1 | undefined;
  /** What is asked, for screen readers. */
  label: string;
  children: ComponentChildren;
}

/** A question with its answers. */
export function QuestionFrame({ lastStep, label, children }: Props) {
  const frame = useFocusAtOnce<HTMLElement>();
  return (
    <main ref={frame} class={css.frame} tabIndex={-1} aria-label={label} data-step={lastStep}>
      {children}
    </main>
  );
}
