import type { ComponentChildren } from 'preact';
import { useFocusAtOnce } from '../../ui/useFocusAtOnce';
import css from './QuestionFrame.module.css';
import type { TestSession } from './TestSession';

interface Props {
  session: Pick<TestSession, 'lastStep'>;
  /** What is asked, for screen readers. */
  label: string;
  children: ComponentChildren;
}

/** A question with its answers. It comes in from where the way through the test leads. */
export function QuestionFrame({ session, label, children }: Props) {
  const frame = useFocusAtOnce<HTMLElement>();
  return (
    <main ref={frame} class={css.frame} tabIndex={-1} aria-label={label} data-step={session.lastStep}>
      {children}
    </main>
  );
}
