import type { ComponentChildren } from 'preact';
import type { GameCategory } from '../../config/catalogue';
import { bannerParams } from '../../config/features';
import { t } from '../../data/texts';
import { useGradually } from '../../ui/useGradually';
import { gameOfTheDay } from '../gameOfTheDay';
import { categoryPictures } from './categoryLooks';
import { FeaturedGameCard } from './FeaturedGameCard';
import { GameCard } from './GameCard';
import css from './GamesTab.module.css';
import {
  activeCategory,
  type CategorySection,
  categorySections,
  openGameFromGamesTab,
  selectCategoryFilter,
} from './sections';

/** All games to play, by category. */
export default function GamesTab() {
  const sections = categorySections();
  const active = activeCategory(sections);
  const visible = active ? sections.filter(({ category }) => category === active) : sections;
  const drawn = useGradually(visible.length, 1);
  const featured = !active && bannerParams.value.bannerGameEnabled ? gameOfTheDay() : undefined;
  return (
    <div class={css.tab}>
      <fieldset class={css.filters} aria-label={t('gamesScreenFilterLabel')}>
        <Filter category={undefined} active={active}>
          {t('gamesScreenFilterAll')}
        </Filter>
        {sections.map(({ category }) => (
          <Filter key={category} category={category} active={active}>
            {t(category)}
          </Filter>
        ))}
      </fieldset>
      {/* Another choice starts at the top of its list. */}
      <div key={active ?? 'all'} class={css.list}>
        {featured && <FeaturedGameCard game={featured} />}
        {visible.slice(0, drawn).map((section, i) => (
          <Section key={section.category} section={section} index={i} />
        ))}
      </div>
    </div>
  );
}

interface FilterProps {
  category: GameCategory | undefined;
  active: GameCategory | undefined;
  children: ComponentChildren;
}

function Filter({ category, active, children }: FilterProps) {
  return (
    <button
      type="button"
      class={css.filter}
      aria-pressed={category === active}
      data-testid={`categoryFilter-${category ?? 'all'}`}
      onClick={event => {
        selectCategoryFilter(category);
        event.currentTarget.scrollIntoView({ inline: 'center', block: 'nearest', behavior: 'smooth' });
      }}
    >
      {children}
    </button>
  );
}

function Section({ section: { category, games }, index }: { section: CategorySection; index: number }) {
  const Picture = categoryPictures[category];
  return (
    <section data-testid={`gameSection-${category}`}>
      <h2 class={css.heading}>
        <Picture class={css.picture} />
        {t(category)}
      </h2>
      <div class={css.games}>
        {games.map((game, position) => (
          <GameCard key={game} game={game} onClick={() => openGameFromGamesTab(game, index, position)} />
        ))}
      </div>
    </section>
  );
}
