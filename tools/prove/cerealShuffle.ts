import { readFileSync } from 'node:fs';
import { type CerealShuffleLevel, shuffleWord, wordsFor } from '../../src/games/cerealShuffle/level';
import type { LevelRequest } from '../../src/games/levels/request';
import type { WordFiles } from '../../src/games/levels/words';
import { growthOf } from './growth';
import { tryAnew } from './players';
import { proveLevels } from './proof';

const read = <Game extends keyof WordFiles>(game: Game): WordFiles[Game] =>
  JSON.parse(readFileSync(`public/assets/data/words/en/${game}.json`, 'utf8'));
const words = read('cerealShuffle');
const coarse = read('coarse');
const buildLevel = (request: LevelRequest): CerealShuffleLevel => ({
  language: 'en',
  ...shuffleWord(wordsFor(words, request), coarse, request),
});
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
      buildLevel,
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

/** To tap, and to see the word eaten. */
const pauses = 1.5;
/** To look for a letter in the bowl. */
const secondsPerLetter = 0.5;

export const growth = growthOf<CerealShuffleLevel>({
  game: 'cerealShuffle',
  buildLevel,
  size: ({ units }) => units.length,
  careful({ units, options, answer }, attempt) {
    // Reads each of the others up to its first wrong letter, on average half of them before the right one.
    const letters = options.map((text, i) =>
      i === answer ? text.length : lettersUntilWrong(text, units) / 2,
    );
    attempt.spend(pauses + secondsPerLetter * letters.reduce((sum, count) => sum + count));
    attempt.answer(true);
  },
  guesser: ({ options }, attempt, random) => tryAnew(options.length, pauses, attempt, random),
});

function lettersUntilWrong(text: string, units: readonly string[]): number {
  const left = [...units];
  const wrong = [...text].findIndex(
    letter => !left.includes(letter) || !left.splice(left.indexOf(letter), 1),
  );
  return wrong + 1;
}
