import css from './Spinner.module.css';

/** A turning ring, one and a half letters high, in the colour of the text around it. */
export function Spinner({ class: extra = '' }: { class?: string }) {
  return <span class={`${css.spinner} ${extra}`} aria-hidden="true" data-tireless />;
}
