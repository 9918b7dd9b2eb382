import type { GameId } from '../../base/games';
import { t } from '../../data/texts';
import { GameIcon } from '../../ui/art/games/GameIcon';
import { FitText } from '../../ui/FitText';
import css from './FeaturedGameCard.module.css';
import { openFeaturedGame } from './sections';

/** The game of the day, above all others. */
export function FeaturedGameCard({ game }: { game: GameId }) {
  return (
    <section class={css.card} data-testid="gameOfTheDay">
      <GameIcon game={game} class={css.picture} />
      <div class={css.text}>
        <h2 class={css.heading}>{t('gamesScreenPlayToday')}</h2>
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
    </section>
  );
}
