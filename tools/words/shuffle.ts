import { unitsOf } from '../../src/games/levels/words';
import type { Vocabulary } from './vocabulary';

const wanted = 600;

/** Words that are worth shuffling, short ones first. */
export function makeShuffle({ common, shortest }: Vocabulary, liked: readonly string[]): string[] {
  const isLiked = new Set(liked);
  const long = common.filter(word => {
    const units = unitsOf(word);
    return units.length > shortest && new Set(units).size > 2;
  });
  const chosen = [...long.filter(word => isLiked.has(word)), ...long.filter(word => !isLiked.has(word))];
  return chosen.slice(0, wanted).sort((a, b) => unitsOf(a).length - unitsOf(b).length);
}
