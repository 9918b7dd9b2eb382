import { readFileSync } from 'node:fs';
import { createRandom, type Random, seedOf } from '../../src/base/random';
import type { SortingLevel } from '../../src/games/levels/words';
import { linesOf } from './sources';
import { readRefused } from './vocabulary';

interface Category {
  id: string;
  name: string;
  words: readonly string[];
}

/** From which level on there are how many categories of how many words. */
const stages = [
  { level: 0, categories: 2, words: 3 },
  { level: 2, categories: 3, words: 3 },
  { level: 6, categories: 3, words: 4 },
  { level: 12, categories: 4, words: 4 },
  { level: 25, categories: 5, words: 4 },
  { level: 45, categories: 6, words: 4 },
  { level: 65, categories: 6, words: 5 },
  { level: 85, categories: 7, words: 5 },
];
const levels = 120;
/** As many words as a phone's board has room for. */
const mostAtOnce = 16;

/** Categories that never meet, since a word of the one might be taken for one of the other. */
const near: Readonly<Record<string, string>> = {
  forest: 'birds insects trees farm safari landscape',
  farm: 'birds safari insects',
  safari: 'birds sea insects',
  sea: 'birds boats dishes insects landscape',
  fruit: 'vegetables drinks bakery sweets dishes trees colours spices flowers',
  vegetables: 'spices dishes',
  dishes: 'bakery sweets drinks spices breakfast kitchen',
  bakery: 'sweets breakfast',
  drinks: 'breakfast sweets spices',
  flowers: 'colours trees spices',
  colours: 'jewels materials sky',
  materials: 'school jewels trees landscape clothes',
  sky: 'weather landscape',
  vehicles: 'boats sports toys',
  boats: 'sports toys',
  sports: 'moves games toys dances',
  moves: 'sounds dances',
  games: 'toys',
  kitchen: 'bathroom furniture tools',
  bathroom: 'furniture tools',
  time: 'months days seasons',
  school: 'tools furniture places',
  tales: 'jobs family places animals',
  music: 'sounds toys dances',
  weather: 'landscape seasons',
};

/** The categories of a language, without the words that have been struck out. */
export function readCategories(code: string): Category[] {
  const { asked } = readRefused(code);
  const show = (word: string) => word.charAt(0).toLocaleUpperCase(code) + word.slice(1);
  return linesOf(readFileSync(`tools/words/categories/${code}.txt`, 'utf8')).map(line => {
    const [, id, name, list] = line.match(/^(\w+) ([^:]+): *(.+)$/)!;
    const words = list!
      .split(/, */)
      .filter(word => !asked.has(word) && !asked.has(word.toLocaleLowerCase(code)));
    return { id: id!, name: name!, words: words.map(show) };
  });
}

/** Levels that are still sound stay as they are. */
export function makeSorting(
  categories: readonly Category[],
  present: readonly SortingLevel[],
  code: string,
): SortingLevel[] {
  const isSound = ({ categories: chosen }: SortingLevel) =>
    chosen.every(({ id, name, words }) => {
      const now = categories.find(category => category.id === id);
      return now?.name === name && Object.values(words).every(word => now.words.includes(word));
    });
  const uses = new Map<string, number>();
  return Array.from({ length: levels }, (_, level) => {
    const old = present[level];
    const made =
      old && isSound(old) ? old : makeLevel(level, categories, uses, createRandom(seedOf(code, level)));
    for (const { id, words } of made.categories) {
      for (const name of [id, ...Object.values(words)]) uses.set(name, (uses.get(name) ?? 0) + 1);
    }
    return made;
  });
}

function makeLevel(
  level: number,
  all: readonly Category[],
  uses: ReadonlyMap<string, number>,
  random: Random,
): SortingLevel {
  const stage = stages.findLast(({ level: from }) => from <= level)!;
  const leastUsed = <Item>(items: readonly Item[], nameOf: (item: Item) => string) =>
    random.shuffle(items).sort((a, b) => (uses.get(nameOf(a)) ?? 0) - (uses.get(nameOf(b)) ?? 0));
  const chosen: Category[] = [];
  for (const category of leastUsed(all, ({ id }) => id)) {
    if (chosen.length === stage.categories) break;
    if (category.words.length < stage.words || chosen.some(other => mayMix(category, other))) continue;
    chosen.push({ ...category, words: leastUsed(category.words, word => word).slice(0, stage.words) });
  }
  const together = Math.min(chosen.length, Math.floor(mostAtOnce / stage.words));
  return {
    appearanceBatchSizes: [together * stage.words, ...chosen.slice(together).map(() => stage.words)],
    categories: chosen.map((category, i) =>
      i < together ? category : comingLater(category, i - together + 1),
    ),
  };
}

/** Numbers its words after those of the categories before, so that it comes as a whole when one of them is done. */
function comingLater({ id, name, words }: Category, turn: number): SortingLevel['categories'][number] {
  return { id, name, words: Object.fromEntries(words.map((word, i) => [turn * words.length + i + 1, word])) };
}

const mayMix = (a: Category, b: Category) =>
  near[a.id]?.split(' ').includes(b.id) ||
  near[b.id]?.split(' ').includes(a.id) ||
  a.words.some(word => b.words.includes(word));
