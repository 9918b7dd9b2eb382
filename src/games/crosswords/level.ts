import { factsOf } from '../facts';
import type { LevelRequest } from '../levels/request';
import { type CrosswordSet, readWords } from '../levels/words';

export interface CrosswordsLevel extends CrosswordSet {
  /** Of its words. A level that goes on after a change of the app's language keeps its own. */
  language: string;
}

/** Level after level brings the next letters, and after the last ones the first again. The last level brings any. */
export async function buildLevel({ level, seed, language }: LevelRequest): Promise<CrosswordsLevel> {
  const words = await readWords('crosswords', language);
  const number = level + 1 < factsOf('crosswords').levels ? level : seed;
  return { ...words.content[number % words.content.length]!, language: words.language };
}
