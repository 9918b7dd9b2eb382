import type { ComponentChildren } from 'preact';
import css from './Section.module.css';

interface Props {
  title: ComponentChildren;
  titleTestId?: string;
  children: ComponentChildren;
}

/** A headed piece of a result. */
export const Section = ({ title, titleTestId, children }: Props) => (
  <section class={css.section}>
    <h2 data-testid={titleTestId}>{title}</h2>
    {children}
  </section>
);

/** The dark glass on which a result stands. */
export const Glass = ({ children, class: extra = '' }: { children: ComponentChildren; class?: string }) => (
  <div class={`${css.glass} ${extra}`}>{children}</div>
);
