import { afterEach, describe, expect, it } from 'vitest';
import { gameIds } from '../../base/games';
import { applyDocument } from '../../config/document';
import { progressPercent } from './progressPercent';
import { activeCategory, categorySections, selectCategoryFilter } from './sections';

describe('the sections of the games tab', () => {
  afterEach(() => {
    selectCategoryFilter(undefined);
    applyDocument({});
  });

  it('hold every game, and those that the configuration names in its order', () => {
    expect(new Set(categorySections().flatMap(({ games }) => games)).size).toBe(gameIds.length);
    applyDocument({ categoryParams: { logic: ['vimzodoku', 'drawOneLine'], games: ['drawOneLine'] } });
    expect(categorySections()).toEqual([
      { category: 'games', games: ['drawOneLine'] },
      { category: 'logic', games: ['vimzodoku', 'drawOneLine'] },
    ]);
  });

  it('narrow to one category, until it is tapped again or has nothing to play', () => {
    const sections = categorySections();
    selectCategoryFilter('memory');
    expect(activeCategory(sections)).toBe('memory');
    applyDocument({ categoryParams: { logic: ['sudoku'] } });
    expect(activeCategory(categorySections())).toBeUndefined();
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
