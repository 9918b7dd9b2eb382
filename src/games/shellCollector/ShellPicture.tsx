import { useState } from 'preact/hooks';
import css from './board.module.css';
import { colourOf, type Shell } from './kinds';

/** Each in the colour of its kind. No two have the same outline, so that they are told apart without it. */
const drawings = import.meta.glob<string>('./shells/*.svg', {
  eager: true,
  query: '?raw',
  import: 'default',
});

let pictures = 0;

/** What a drawing refers to has to lie in the same picture: another one may be out of sight. */
function drawn(shell: Shell): string {
  return drawings[`./shells/${shell}.svg`]!.replaceAll('own-', `shell${pictures++}-`);
}

export function ShellPicture({ shell }: { shell: Shell }) {
  const [__html] = useState(() => drawn(shell));
  const style = { color: colourOf(shell) };
  return <span class={css.shell} style={style} aria-hidden="true" dangerouslySetInnerHTML={{ __html }} />;
}
