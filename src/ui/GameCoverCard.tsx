import type { ComponentChildren } from 'preact';
import { FitText } from './FitText';
import css from './GameCoverCard.module.css';

interface Props {
  picture: ComponentChildren;
  title: string;
  class?: string;
}

/** A game to look at: its picture in a white frame, its name below. */
export function GameCoverCard({ picture, title, class: extra = '' }: Props) {
  return (
    <figure class={`${css.card} ${extra}`}>
      <div class={css.frame}>
        <div class={css.picture}>{picture}</div>
      </div>
      <figcaption class={css.title}>
        <FitText maxLines={2}>{title}</FitText>
      </figcaption>
    </figure>
  );
}
