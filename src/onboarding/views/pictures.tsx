import type { ComponentChildren } from 'preact';
import type { GameId } from '../../base/games';
import { GameIcon } from '../../ui/art/games/GameIcon';
import { Confetti } from '../../ui/art/motion/Confetti';
import type { VimzoPose } from '../../ui/art/vimzo/poses';
import { Vimzo } from '../../ui/art/vimzo/Vimzo';
import { ScaleIn } from '../../ui/entrances';
import type { StepViewProps } from '../steps';
import { Clock } from './Clock';
import css from './pictures.module.css';

/** The mascot at home, with whatever it has to show. */
function Hill({ pose, size, children }: { pose?: VimzoPose; size: number; children?: ComponentChildren }) {
  return (
    <div class={css.hill}>
      <svg class={css.land} viewBox="0 0 375 260" preserveAspectRatio="none" aria-hidden="true">
        <path d="M0 260V66q96-70 206-14t169-34v242z" fill="#a78fe6" />
        <path d="M0 260V130q110-66 226-20t149-8v158z" fill="#c9b8f4" />
      </svg>
      <div class={css.group}>
        {children}
        <Vimzo pose={pose} size={size} class={css.mascot} />
      </div>
    </div>
  );
}

export const MascotOnHill = ({ step }: StepViewProps) => <Hill pose={step.pose} size={200} />;

export const Greeting = () => (
  <Hill pose="wave" size={260}>
    <span class={css.sun} />
  </Hill>
);

/** One game of each kind. */
const samples: readonly GameId[] = ['matchThePair', 'basicMath', 'drawOneLine', 'wordPuzzle', 'sudoku'];

export const ManyGames = () => (
  <Hill pose="cheer" size={186}>
    {samples.map((game, i) => (
      <ScaleIn key={game} class={css.game} delayMs={150 + i * 70} durationMs={500} curve="var(--spring)">
        <GameIcon game={game} />
      </ScaleIn>
    ))}
  </Hill>
);

export const FewMinutes = () => (
  <Hill pose="point" size={180}>
    <Clock class={css.clock} />
  </Hill>
);

export const GamesReady = () => (
  <Hill pose="cheer" size={260}>
    <span class={css.sun} />
    <Confetti />
  </Hill>
);
