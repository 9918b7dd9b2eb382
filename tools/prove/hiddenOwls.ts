import { buildLevel } from '../../src/games/hiddenOwls/level';
import type { LevelRequest } from '../../src/games/levels/request';
import type { CellsToRemember } from '../../src/games/levels/scatterCells';
import { type Figures, proveLevels } from './proof';

export const prove = (count: number) =>
  proveLevels(
    { game: 'hiddenOwls', buildLevel, examine: examineCellsToRemember, looksOf: level => level },
    count,
  );

export function examineCellsToRemember(
  { filledTiles, width, height }: CellsToRemember,
  { sizes }: LevelRequest,
): string | Figures {
  const [rows, columns, count] = sizes;
  if (height !== rows || width !== columns) return `${height} rows and ${width} columns`;
  if (filledTiles.length !== count) return `${filledTiles.length} cells`;
  const isInOrder = filledTiles.every((cell, i) => i === 0 || cell > filledTiles[i - 1]!);
  if (!isInOrder || filledTiles[0]! < 0 || filledTiles.at(-1)! >= width * height)
    return `cells ${filledTiles}`;
  return {
    cells: width * height,
    'cells to remember': count,
    'ways to choose them, as a power of 2': Math.log2(waysToChoose(width * height, count)),
  };
}

const waysToChoose = (cells: number, chosen: number): number =>
  chosen === 0 ? 1 : (waysToChoose(cells - 1, chosen - 1) * cells) / chosen;
