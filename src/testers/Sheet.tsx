import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';
import { PageHeader } from '../ui/PageHeader';
import css from './Sheet.module.css';

interface Props {
  title: string;
  /** Where one is in what it shows. Another place begins at its top. */
  place?: string;
  onClose: () => void;
  children: ComponentChildren;
  /** Stay in sight while the rest is scrolled. */
  actions: ComponentChildren;
}

/** What the testers' room opens above a list. */
export function Sheet({ title, place, onClose, children, actions }: Props) {
  const sheet = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    // The popup around it scrolls.
    sheet.current!.parentElement!.scrollTop = 0;
  }, [place]);
  return (
    <div ref={sheet} class={css.sheet} lang="en" dir="ltr">
      <PageHeader title={title} closes onBack={onClose} class={css.header} />
      {children}
      <footer class={css.actions}>{actions}</footer>
    </div>
  );
}

/** Text to read, to select from and to copy. */
export const PlainText = ({ children }: { children: string }) => (
  <pre class={css.text} data-keeps-drag>
    {children}
  </pre>
);
