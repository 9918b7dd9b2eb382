import { factsOf } from '../facts';
import type { LevelRequest } from '../levels/request';
import { type CrosswordSet, readWords, setAt } from '../levels/words';

export interface CrosswordsLevel extends CrosswordSet {
  /** Of its words. A level that goes on after a change of the app's language keeps its own. */
  language: string;
}

/** Level after level brings the next letters. The last level comes again and again, so it brings any hard ones. */
export async function buildLevel({ level, seed, language }: LevelRequest): Promise<CrosswordsLevel> {
  const words = await readWords('crosswords', language);
  const number = level + 1 < factsOf('crosswords').levels ? level : seed;
  return { ...setAt(words.content, number), language: words.language };
}
