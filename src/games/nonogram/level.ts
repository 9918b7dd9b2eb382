import { languageOf } from '../../data/languages';
import { readLevelFile } from '../levels/levelFile';
import type { LevelRequest } from '../levels/request';
import pictures from './pictures.json';

export interface Picture {
  name: string;
  /** A letter for each cell: which colour it has. Capitals are the cells to fill. */
  rows: string[];
  /** From "a" on. */
  colours: string[];
}

export interface NonogramLevel extends Picture {
  /** In the user's language. */
  label: string;
}

type Labels = Partial<Record<string, string>>;

/** Each level has its own picture. After the last one they start again: the seed counts on. */
export const pictureOf = ({ level, seed }: LevelRequest): Picture =>
  pictures[(level + 1 < pictures.length ? level : seed) % pictures.length]!;

export async function buildLevel(request: LevelRequest): Promise<NonogramLevel> {
  const picture = pictureOf(request);
  return { ...picture, label: await labelOf(picture.name, request.language) };
}

/** A picture is still worth finding when nobody can say its name. */
async function labelOf(name: string, tag: string): Promise<string> {
  for (const language of [languageOf(tag), 'en']) {
    const labels = await readLevelFile<Labels>(`nonogram/${language}/names.json`).catch((): Labels => ({}));
    if (labels[name]) return labels[name];
  }
  return '';
}
