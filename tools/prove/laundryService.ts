import { garments } from '../../src/games/laundryService/garments';
import { buildLevel, type LaundryLevel } from '../../src/games/laundryService/level';
import type { LevelRequest } from '../../src/games/levels/request';
import { growthOf } from './growth';
import { type Figures, proveLevels, type Report } from './proof';

/** Everything has its basket, and no basket is right much more often than another. */
export const prove = (count: number): Report =>
  proveLevels(
    { game: 'laundryService', buildLevel, examine, looksOf: level => level.items.slice(0, 15) },
    count,
  );

export const growth = growthOf<LaundryLevel>({
  game: 'laundryService',
  buildLevel,
  size: ({ categoryLength }) => categoryLength,
  // Another basket has to be looked for.
  careful({ items, categoryLength }, attempt) {
    for (let i = 1; !attempt.isOver; i++) {
      const changes = items[i % items.length]!.category !== items[(i - 1) % items.length]!.category;
      attempt.spend(0.6 + (changes ? 0.1 * categoryLength : 0));
      attempt.answer(true);
    }
  },
  guesser({ categoryLength }, attempt, random) {
    while (!attempt.isOver) {
      attempt.spend(0.3);
      attempt.answer(random.int(categoryLength) === 0);
    }
  },
  isEndless: true,
});

function examine({ items, categoryLength }: LaundryLevel, { sizes, level }: LevelRequest): string | Figures {
  if (categoryLength !== sizes[0]) return `${categoryLength} baskets`;
  const stray = items.find(({ item, category }) => !(garments[category] as readonly string[]).includes(item));
  if (stray) return `${stray.item} in basket ${stray.category}`;
  if (level === 0 && items[0]!.category === items[1]!.category) return 'begins with one basket';
  const shares = Array.from(
    { length: categoryLength },
    (_, basket) => items.filter(({ category }) => category === basket).length / items.length,
  );
  if (Math.min(...shares) < 0.5 / categoryLength) return `a basket gets only ${Math.min(...shares)}`;
  const changes = items.filter(({ category }, i) => i > 0 && category !== items[i - 1]!.category);
  return {
    baskets: categoryLength,
    '% right by always the best basket': 100 * Math.max(...shares),
    '% right by going on to the next': (100 * changes.length) / (categoryLength - 1) / items.length,
  };
}
