import Brain from '~icons/fluent-emoji-flat/brain';
import Gem from '~icons/fluent-emoji-flat/gem-stone';
import Puzzle from '~icons/fluent-emoji-flat/puzzle-piece';
import Trophy from '~icons/fluent-emoji-flat/trophy';
import css from './AdIconsPopupHeader.module.css';

/** Four pictures in an arch that nod in turn, above the notice that a break is coming. */
export function AdIconsPopupHeader() {
  return (
    <div class={css.header} aria-hidden="true">
      {[Puzzle, Brain, Trophy, Gem].map((Picture, i) => (
        <Picture class={css.picture} style={{ '--place': i }} />
      ))}
    </div>
  );
}
