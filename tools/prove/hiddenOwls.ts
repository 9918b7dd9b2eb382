import { buildLevel } from '../../src/games/hiddenOwls/level';
import type { LevelRequest } from '../../src/games/levels/request';
import { proveLevels } from './proof';

export const prove = (count: number) =>
  proveLevels({ game: 'hiddenOwls', buildLevel, examine: examineCellsToRemember }, count);

interface CellsToRemember {
  filledTiles: number[];
  width: number;
  height: number;
}

export function examineCellsToRemember(
  { filledTiles, width, height }: CellsToRemember,
  { sizes }: LevelRequest,
): string | undefined {
  const [rows, columns, count] = sizes;
  if (height !== rows || width !== columns) return `${height} rows and ${width} columns`;
  if (filledTiles.length !== count) return `${filledTiles.length} cells`;
  const isInOrder = filledTiles.every((cell, i) => i === 0 || cell > filledTiles[i - 1]!);
  if (!isInOrder || filledTiles[0]! < 0 || filledTiles.at(-1)! >= width * height)
    return `cells ${filledTiles}`;
  return undefined;
}
