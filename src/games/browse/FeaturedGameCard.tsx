import type { GameId } from '../../base/games';
import { t } from '../../data/texts';
import { dueBadges } from '../../device/badges';
import { GameIcon } from '../../ui/art/games/GameIcon';
import { Badge } from '../../ui/Badge';
import { FitText } from '../../ui/FitText';
import { sceneryOf } from '../scene/sceneries';
import css from './FeaturedGameCard.module.css';
import { openFeaturedGame } from './sections';

/** The game of the day, above all others. */
export function FeaturedGameCard({ game }: { game: GameId }) {
  const { card, isCardLight = false } = sceneryOf(game);
  return (
    <section data-testid="gameOfTheDay">
      <h2 class={css.heading}>{t('gamesScreenPlayToday')}</h2>
      <Badge kind="banner" shown={dueBadges.value.includes('todayGamesBanner')} class={css.place}>
        <div class={css.card} style={{ background: card }} data-light={isCardLight}>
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
