import type { GameId } from '../../../base/games';
import { factsOf } from '../../../games/facts';
import css from './GameIcon.module.css';
import { gamePictures } from './gamePictures';
import { shade } from './shapes';

interface Props {
  game: GameId;
  class?: string;
}

/** The square picture of a game. It fills the width it is given; a round place sets `border-radius: 50%`. */
export function GameIcon({ game, class: extra = '' }: Props) {
  // The ground shows at once, the drawing follows.
  const Picture = gamePictures[game];
  return (
    <svg viewBox="0 0 100 100" class={`${css.icon} ${extra}`} aria-hidden="true">
      <path d="M0 0h100v100H0z" fill={factsOf(game).colour} />
      <path d="M100 28C96 68 66 96 22 100H100z" {...shade} opacity={0.12} />
      <Picture />
    </svg>
  );
}
