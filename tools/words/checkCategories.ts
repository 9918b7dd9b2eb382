// Prints words of the categories that the dictionaries don't know, to find typing errors. Many are correct:
// node tools/load.mjs tools/words/checkCategories.ts [language …]
import { wordLanguages } from './languages';
import { readCategories } from './sorting';
import { fetchSources, filterByDictionary } from './sources';

const named = process.argv.slice(2);
const codes = named.length > 0 ? named : Object.keys(wordLanguages);
fetchSources(codes.flatMap(code => wordLanguages[code]!.packages));
for (const code of codes) {
  const { dictionary } = wordLanguages[code]!;
  if (!dictionary) continue;
  const partsOf = (text: string) => text.split(/[ -]/);
  const categories = readCategories(code);
  const parts = categories.flatMap(({ words }) => words.flatMap(partsOf));
  // Names are only known with a capital, most other words without.
  const known = new Set(
    filterByDictionary(dictionary, [...parts, ...parts.map(part => part.toLocaleLowerCase(code))]),
  );
  const isKnown = (part: string) => known.has(part) || known.has(part.toLocaleLowerCase(code));
  for (const { id, words } of categories) {
    const unknown = words.filter(word => !partsOf(word).every(isKnown));
    if (unknown.length > 0) console.log(`${code} ${id}: ${unknown.join(', ')}`);
  }
}
