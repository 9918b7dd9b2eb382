// Makes the words of the games: node tools/load.mjs tools/words/make.ts [language …] [--anew]
// What is there already stays, apart from what has been struck out since; --anew makes all of it again.
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { WordFiles } from '../../src/games/levels/words';
import { makeCrosswords, wordsOf } from './crosswords';
import { wordLanguages } from './languages';
import { makeShuffle } from './shuffle';
import { makeSorting, readCategories } from './sorting';
import { fetchSources } from './sources';
import { readVocabulary } from './vocabulary';

const words = process.argv.slice(2);
const isAnew = words.includes('--anew');
const asked = words.filter(word => !word.startsWith('--'));
const codes = asked.length > 0 ? asked : Object.keys(wordLanguages);

fetchSources(codes.flatMap(code => wordLanguages[code]!.packages));
for (const code of codes) {
  const lengths = wordLanguages[code]!.lengths ?? [3, 7];
  const categories = readCategories(code);
  const vocabulary = readVocabulary(
    code,
    categories.flatMap(({ words }) => words),
  );
  const crosswords = makeCrosswords(vocabulary, lengths, present(code, 'crosswords'));
  const sorting = makeSorting(categories, present(code, 'wordBubbleSort'), code);
  const shuffle = makeShuffle(vocabulary, lengths[0]);
  write(code, 'crosswords', crosswords);
  write(code, 'wordBubbleSort', sorting);
  write(code, 'cerealShuffle', shuffle);
  const asked = new Set(crosswords.flatMap(wordsOf));
  console.log(
    `${code}: ${crosswords.length} crosswords of ${asked.size} words, ${shuffle.length} words to shuffle`,
  );
}

function addressOf(code: string, game: keyof WordFiles): string {
  return `public/assets/data/words/${code}/${game}.json`;
}

function present<Game extends keyof WordFiles>(code: string, game: Game): WordFiles[Game] {
  const file = addressOf(code, game);
  return isAnew || !existsSync(file)
    ? ([] as unknown as WordFiles[Game])
    : JSON.parse(readFileSync(file, 'utf8'));
}

/** One level a line, so that changes can be read. */
function write<Game extends keyof WordFiles>(code: string, game: Game, content: WordFiles[Game]): void {
  const file = addressOf(code, game);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, `[\n${content.map(level => JSON.stringify(level)).join(',\n')}\n]\n`);
}
