import type { GameId } from '../../../base/games';
import { GameIcon } from '../../../ui/art/games/GameIcon';
import { ScaleIn } from '../../../ui/entrances';
import { Hill, Sun } from '../../views/Hill';
import { Clock } from './Clock';
import css from './welcome.module.css';

export const Greeting = () => (
  <Hill pose="wave" size={260}>
    <Sun />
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
