import type { ComponentChildren } from 'preact';
import { PageHeader } from '../../ui/PageHeader';
import css from './ListPage.module.css';

interface Props {
  title: string;
  onBack: () => void;
  children: ComponentChildren;
}

/** A white header over a list that scrolls. */
export function ListPage({ title, onBack, children }: Props) {
  return (
    <div class={css.page}>
      <PageHeader title={title} onBack={onBack} class={css.header} />
      <main class={css.list}>{children}</main>
    </div>
  );
}
