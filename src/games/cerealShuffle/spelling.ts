import { createRandom } from '../../base/random';
import type { LevelRequest } from '../levels/request';
import { showsCoarseWord, writeWord } from '../levels/words';

type Units = readonly string[];

const decoyCount = 3;
/** More would lie over each other. */
const mostInBowl = 9;

/**
 * Letters without an order, and four words: only one can be spelled. The bowl has letters of the others too, so that each
 * of them lacks no more than it is asked for, however little the words of a language have in common.
 */
export function spellWord(
  words: readonly Units[],
  all: readonly Units[],
  coarse: readonly number[],
  { seed, sizes: [, lacking = 1] }: LevelRequest,
) {
  const random = createRandom(seed);
  for (;;) {
    const word = random.pick(words);
    const others = random.shuffle(
      all.filter(other => other.length === word.length && missingIn(word, other).length > 0),
    );
    // Mostly they are like one of them: else the answer would be the word that is most like the rest.
    const middle = random.int(6) === 0 ? word : random.pick(nearestTo(word, others));
    const decoys = nearestTo(middle, others);
    const letters = [...word];
    for (const decoy of decoys) letters.push(...random.shuffle(missingIn(letters, decoy)).slice(lacking));
    const bowl = random.shuffle(letters);
    const isClear = decoys.length === decoyCount && decoys.every(decoy => missingIn(bowl, decoy).length > 0);
    if (!isClear || bowl.length > mostInBowl || showsCoarseWord(bowl.join(''), coarse)) continue;
    const options = random.shuffle([word, ...decoys]);
    return { units: word, bowl, options: options.map(writeWord), answer: options.indexOf(word) };
  }
}

/** No two of them have the same letters: that would tell them from the answer. */
function nearestTo(word: Units, words: readonly Units[]): readonly Units[] {
  const rated = words.map(other => ({ other, distance: missingIn(word, other).length }));
  const nearest: Units[] = [];
  for (const { other } of rated.sort((one, two) => one.distance - two.distance)) {
    if (nearest.every(near => missingIn(near, other).length > 0)) nearest.push(other);
    if (nearest.length === decoyCount) break;
  }
  return nearest;
}

/** The letters of a word that others don't give. */
export function missingIn(letters: Units, word: Units): string[] {
  const left = [...letters];
  return word.filter(unit => !left.includes(unit) || !left.splice(left.indexOf(unit), 1));
}
