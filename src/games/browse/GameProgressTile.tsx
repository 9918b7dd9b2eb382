import { capitalise } from '../../base/capitalise';
import { factsOf, type GameId } from '../../base/games';
import { formatNumber, t } from '../../data/texts';
import { GameIcon } from '../../ui/art/games/GameIcon';
import { Icon } from '../../ui/art/icons/Icon';
import { logGameClickAndOpen } from '../openGame';
import { currentLevelIndexOfGame } from '../session/progress';
import css from './GameProgressTile.module.css';
import { progressPercent } from './progressPercent';

interface Props {
  game: GameId;
  /** The accent of the game's category. */
  color: string;
}

/** How far the player has come in a game, as a ring around its picture. */
export function GameProgressTile({ game, color }: Props) {
  const index = currentLevelIndexOfGame(game);
  const percent = progressPercent(index, factsOf(game).levels);
  const name = `progress${capitalise(game)}Game`;
  return (
    <button
      type="button"
      class={css.tile}
      style={{ '--accent': color, '--percent': percent }}
      data-testid={`${name}Tile`}
      onClick={() => logGameClickAndOpen(game, 'progress')}
    >
      <span class={css.percent} data-testid={`${name}Percent`}>
        {formatNumber(percent / 100, { style: 'percent' })}
      </span>
      <span class={css.ring}>
        <GameIcon game={game} class={css.picture} />
        {percent === 100 && (
          <span class={css.done}>
            <Icon name="check" />
          </span>
        )}
      </span>
      <span class={css.level} data-testid={`${name}LevelTitle`}>
        {t('gamesScreenLevelText', { level: index + 1 })}
      </span>
    </button>
  );
}
