import { readFileSync } from 'node:fs';
import { shuffleWord, wordsFor } from '../../src/games/cerealShuffle/level';
import type { WordFiles } from '../../src/games/levels/words';
import { proveLevels } from './proof';

const read = <Game extends keyof WordFiles>(game: Game): WordFiles[Game] =>
  JSON.parse(readFileSync(`public/assets/data/words/en/${game}.json`, 'utf8'));
const words = read('cerealShuffle');
const coarse = read('coarse');
const sorted = (text: string) => [...text].sort().join('');

/** How many letters two texts share, wherever they stand. */
function shared(one: string, other: string): number {
  const left = [...other];
  return [...one].filter(letter => left.includes(letter) && left.splice(left.indexOf(letter), 1)).length;
}

/** One option has the word's letters, and neither its order nor the other options tell which. */
export const prove = (seeds: number) =>
  proveLevels(
    {
      game: 'cerealShuffle',
      buildLevel: request => shuffleWord(wordsFor(words, request), coarse, request),
      examine({ units, options, answer }) {
        const word = units.join('');
        const right = options.filter(text => sorted(text) === sorted(word));
        if (right.length !== 1 || right[0] !== options[answer]) return `${word}: ${options.join(' ')}`;
        const best = (rate: (text: string) => number) => {
          const rates = options.map(rate);
          const top = Math.max(...rates);
          return rates[answer] === top ? 100 / rates.filter(value => value === top).length : 0;
        };
        return {
          letters: units.length,
          'letters that a decoy shares':
            options.reduce((sum, text) => sum + shared(text, word), 0) / 3 - units.length / 3,
          '% right by the first letter': best(text => Number(text[0] === word[0])),
          '% right by the option most like the others': best(text =>
            options.reduce((sum, other) => sum + shared(text, other), 0),
          ),
        };
      },
    },
    seeds,
  );
