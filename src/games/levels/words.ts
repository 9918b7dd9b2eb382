import { createRandom, seedOf } from '../../base/random';
import { languageOf } from '../../data/languages';
import { readLevelFile } from './levelFile';

/** What stands in `public/assets/data/words/<language>/`, easy first. `tools/words/make.ts` makes it. */
export interface WordFiles {
  crosswords: readonly CrosswordSet[];
  /** The words to shuffle. Letters for what only looks like them come from the other words. */
  cerealShuffle: readonly string[];
  wordBubbleSort: readonly SortingLevel[];
  /** Small true texts: see `readFact`. */
  wordPuzzle: readonly string[];
  /** What letters must not spell by chance: see `showsCoarseWord`. */
  coarse: readonly number[];
}

export interface CrosswordSet {
  wheel: string;
  /** The solved board, row by row, with a dot for what isn't a cell: see `readBoard`. */
  board: readonly string[];
  /** Further words that the wheel gives, with spaces between them. */
  bonus: string;
}

export interface SortingLevel {
  /** How many words there are at first, and how many more after each finished category. */
  appearanceBatchSizes: readonly number[];
  categories: readonly {
    id: string;
    name: string;
    /**
     * They appear in turns: the first of each category, then the second of each. A category that comes later has
     * the numbers of its turns.
     */
    words: readonly string[] | Readonly<Record<number, string>>;
  }[];
}

/** The words of a game in the language of the app, or in English where there are none, and in which they are. */
export async function readWords<Game extends keyof WordFiles>(game: Game, tag: string) {
  const read = async (language: string) => ({
    language,
    content: await readLevelFile<WordFiles[Game]>(`words/${language}/${game}.json`),
  });
  const language = languageOf(tag);
  return language === 'en' ? read(language) : read(language).catch(() => read('en'));
}

/**
 * The set of a level, counted from 0. After the last one the harder half comes again and again, each time in another
 * order. Either half of it is shuffled for itself, so that none comes back soon.
 */
export function setAt<Set>(sets: readonly Set[], level: number): Set {
  const hard = sets.slice(Math.floor(sets.length / 2));
  const beyond = level - sets.length;
  if (beyond < 0) return sets[level]!;
  const random = createRandom(Math.floor(beyond / hard.length));
  const middle = Math.floor(hard.length / 2);
  const order = [...random.shuffle(hard.slice(0, middle)), ...random.shuffle(hard.slice(middle))];
  return order[beyond % hard.length]!;
}

/**
 * What takes a cell of its own: a letter, a syllable, a character. Where one is written with several code points
 * (Hindi, Thai), dots stand between them, since browsers differ in where they cut.
 */
export const unitsOf = (text: string): string[] => text.split(text.includes('·') ? '·' : '');

const ligatures: Readonly<Record<string, readonly string[]>> = { œ: ['o', 'e'], æ: ['a', 'e'] };

/** French puzzles write each with two letters. */
export const splitLigatures = (units: readonly string[]): string[] =>
  units.flatMap(unit => ligatures[unit] ?? unit);

const finalLetters: Record<string, string> = { כ: 'ך', מ: 'ם', נ: 'ן', פ: 'ף', צ: 'ץ' };

/** As people write it. On boards, Hebrew letters look the same wherever they stand. */
export const writeWord = (units: readonly string[]): string =>
  units.join('').replace(/[כמנפצ]$/, letter => finalLetters[letter]!);

export const longestCoarse = 7;

/** What must not be spelled in a language. People know coarse words of English everywhere. */
export async function readCoarse(language: string): Promise<number[]> {
  const lists = await Promise.all([language, 'en'].map(code => readWords('coarse', code)));
  return lists.flatMap(({ content }) => content);
}

/** The words are kept as numbers, so that nobody has to read them. */
export function showsCoarseWord(text: string, coarse: readonly number[]): boolean {
  const signs = [...text];
  return signs.some((_, start) =>
    signs
      .slice(start, start + longestCoarse)
      .some((_, i) => coarse.includes(seedOf(signs.slice(start, start + i + 1).join('')))),
  );
}

export interface Board {
  rows: number;
  cols: number;
  /** Row by row; null for what isn't a cell. */
  cells: readonly (string | null)[];
  /** Each word's cells, in reading order: all across, then all down. */
  words: readonly (readonly number[])[];
}

/** Words touch each other only where they cross, so every line of two or more cells is one. */
export function readBoard(lines: readonly string[]): Board {
  const grid = lines.map(unitsOf);
  const [rows, cols] = [grid.length, grid[0]!.length];
  const cells = grid.flat().map(unit => (unit === '.' ? null : unit));
  const across = Array.from({ length: rows }, (_, row) =>
    cells.slice(0, cols).map((_, col) => row * cols + col),
  );
  const down = Array.from({ length: cols }, (_, col) => grid.map((_, row) => row * cols + col));
  const words = [...across, ...down].flatMap(line => {
    const runs: number[][] = [[]];
    for (const cell of line) {
      if (cells[cell] === null) runs.push([]);
      else runs.at(-1)!.push(cell);
    }
    return runs.filter(run => run.length > 1);
  });
  return { rows, cols, cells, words };
}

export interface HiddenWord {
  units: readonly string[];
  /** An emoji of what the word means. */
  picture: string;
}

/** The pieces of a text in which the words to find stand between stars: "A *whale 🐋* sings." */
export function readFact(text: string): (string | HiddenWord)[] {
  return text.split('*').map((piece, i) => {
    if (i % 2 === 0) return piece;
    const [word, picture] = piece.split(' ');
    return { units: unitsOf(word!), picture: picture! };
  });
}
