import type { ReadonlySignal } from '@preact/signals';
import css from './Cord.module.css';

interface Props {
  /** One line or many. */
  line: string | ReadonlySignal<string>;
  heads: string | ReadonlySignal<string>;
  colour: string;
  look?: 'hinted' | 'refused' | 'new';
}

/** Stitched cords with a head at their end. All of one colour are drawn as one. */
export function Cord({ line, heads, colour, look }: Props) {
  return (
    <g class={css.cord} fill={colour} stroke={colour} data-look={look}>
      {look === 'hinted' || look === 'refused' ? <path class={css.glow} d={line} /> : null}
      <path class={css.shadow} d={line} />
      <path class={css.body} d={line} />
      <path class={css.stitches} d={line} />
      <path class={css.head} d={heads} />
    </g>
  );
}
