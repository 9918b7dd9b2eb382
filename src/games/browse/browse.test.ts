import { afterEach, describe, expect, it } from 'vitest';
import { gameIds } from '../../base/games';
import { progressPercent } from './progressPercent';
import { activeCategory, categorySections, selectCategoryFilter } from './sections';

describe('the sections of the games tab', () => {
  afterEach(() => selectCategoryFilter(undefined));

  it('hold each game that can be played in all of its categories, in the configured order', () => {
    expect(categorySections(['vimzodoku', 'basicMath', 'wordPuzzle', 'drawOneLine'])).toEqual([
      { category: 'games', games: ['drawOneLine', 'wordPuzzle'] },
      { category: 'mentalMath', games: ['basicMath'] },
      { category: 'language', games: ['wordPuzzle'] },
      { category: 'logic', games: ['drawOneLine', 'vimzodoku'] },
    ]);
    const shown = categorySections(gameIds).flatMap(({ games }) => games);
    expect(new Set(shown).size).toBe(gameIds.length);
  });

  it('narrow to one category, until it is tapped again or has nothing to play', () => {
    const sections = categorySections(gameIds);
    selectCategoryFilter('memory');
    expect(activeCategory(sections)).toBe('memory');
    expect(activeCategory(categorySections(['sudoku']))).toBeUndefined();
    selectCategoryFilter('logic');
    expect(activeCategory(sections)).toBe('logic');
    selectCategoryFilter('logic');
    expect(activeCategory(sections)).toBeUndefined();
  });
});

it.each([
  [0, 1325, 0],
  [1, 1325, 1],
  [10, 20, 50],
  [149, 150, 99],
  [1324, 1325, 99],
  [150, 150, 100],
])('progress: %i of %i levels is %i %%', (done, total, percent) => {
  expect(progressPercent(done, total)).toBe(percent);
});
