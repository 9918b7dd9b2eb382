import type { GameId } from '../../base/games';
import { t } from '../../data/texts';
import { dueBadges } from '../../device/badges';
import { GameIcon } from '../../ui/art/games/GameIcon';
import { Badge } from '../../ui/Badge';
import { FitText } from '../../ui/FitText';
import css from './FeaturedGameCard.module.css';
import { featuredGameColours, lightGames } from './featuredGameColours';
import { openFeaturedGame } from './sections';

/** The game of the day, above all others. */
export function FeaturedGameCard({ game }: { game: GameId }) {
  return (
    <section data-testid="gameOfTheDay">
      <h2 class={css.heading}>{t('gamesScreenPlayToday')}</h2>
      <Badge kind="banner" shown={dueBadges.value.includes('todayGamesBanner')} class={css.place}>
        <div
          class={css.card}
          style={{ background: featuredGameColours[game] }}
          data-light={lightGames.includes(game)}
        >
          <GameIcon game={game} class={css.picture} />
          <div class={css.text}>
            <p class={css.title}>
              <FitText maxLines={2}>{t(game)}</FitText>
            </p>
            <button
              type="button"
              class={css.play}
              aria-label={`${t('gameCardWidgetPlayGame')}: ${t(game)}`}
              data-testid="featuredGamePlayButton"
              onClick={() => openFeaturedGame(game)}
            >
              {t('gameCardWidgetPlayGame')}
            </button>
          </div>
        </div>
      </Badge>
    </section>
  );
}
