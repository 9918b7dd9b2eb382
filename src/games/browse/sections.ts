import { signal } from '@preact/signals';
import type { GameId } from '../../base/games';
import { categoriesOf, categoryParams, type GameCategory, gameCategories } from '../../config/catalogue';
import { recordBadgeSeen } from '../../device/badges';
import { logAnalyticsEvent } from '../../gateway/events';
import { logGameClickAndOpen, openGame } from '../openGame';

export interface CategorySection {
  readonly category: GameCategory;
  readonly games: readonly GameId[];
}

/** The one category that the player wants to see, if any. */
const selectedCategory = signal<GameCategory | undefined>(undefined);

/** The categories that have something to play, each with its games. A game may stand in several. */
export function categorySections(): CategorySection[] {
  return gameCategories
    .map(category => ({
      category,
      games: categoryParams.value[category] ?? [],
    }))
    .filter(({ games }) => games.length > 0);
}

/** What the player filters by. A category that is no longer there filters nothing. */
export function activeCategory(sections: readonly CategorySection[]): GameCategory | undefined {
  return sections.find(({ category }) => category === selectedCategory.value)?.category;
}

/** A second tap on the same category shows all again. */
export function selectCategoryFilter(category: GameCategory | undefined): void {
  if (category) logAnalyticsEvent('click_category_filter', { category: `GameCategories.${category}` });
  selectedCategory.value = category === selectedCategory.peek() ? undefined : category;
}

/** `section` and `position` count from 0 among what is shown. */
export function openGameFromGamesTab(game: GameId, section: number, position: number): void {
  logGameClickAndOpen(game, 'games', `${section},${position}`);
}

export function openFeaturedGame(game: GameId): void {
  logAnalyticsEvent('click_featured_game', { game, category: categoriesOf(game)[0] });
  openGame(game, 'banner');
  recordBadgeSeen('todayGamesBanner');
}
