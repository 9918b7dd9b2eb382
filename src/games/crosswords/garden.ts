import type { Board } from '../levels/words';

/** Where blossoms come up once their cell is filled: on free ground above a word's first and last letters. */
export function plant({ cells, cols, words }: Board): ReadonlyMap<number, number> {
  const isFree = (cell: number) => (cells[cell - cols] ?? null) === null;
  const beds = words.flatMap(word => {
    const free = word.filter(isFree);
    return free.length > 0 ? [free[0]!, free.at(-1)!] : [];
  });
  return new Map([...new Set(beds)].map((cell, kind) => [cell, kind]));
}
