import { buildLevel } from '../../src/games/hiddenOwls/level';
import type { LevelBuilder, LevelRequest } from '../../src/games/levels/request';
import type { CellsToRemember } from '../../src/games/levels/scatterCells';
import { type Figures, proveLevels, type Report } from './proof';

export const prove = (count: number) => proveCellsToRemember('hiddenOwls', buildLevel, count);

/** The cells are there as asked for, and no two rounds of a level are the same. */
export function proveCellsToRemember(
  game: 'hiddenOwls' | 'chasingFireflies',
  buildLevel: LevelBuilder<CellsToRemember>,
  count: number,
): Report {
  return proveLevels(
    {
      game,
      buildLevel,
      examine: (level, request) => faultOf(level, request) ?? examineRounds(level, request, buildLevel),
    },
    count,
  );
}

function faultOf({ filledTiles, width, height }: CellsToRemember, { sizes }: LevelRequest) {
  const [rows, columns, count] = sizes;
  if (height !== rows || width !== columns) return `${height} rows and ${width} columns`;
  if (filledTiles.length !== count) return `${filledTiles.length} cells`;
  const isInOrder = filledTiles.every((cell, i) => i === 0 || cell > filledTiles[i - 1]!);
  if (!isInOrder || filledTiles[0]! < 0 || filledTiles.at(-1)! >= width * height)
    return `cells ${filledTiles}`;
  return undefined;
}

const roundCount = 5;

function examineRounds(
  first: CellsToRemember,
  request: LevelRequest,
  buildLevel: LevelBuilder<CellsToRemember>,
): string | Figures {
  const rounds = [first];
  while (rounds.length < roundCount)
    rounds.push(buildLevel({ ...request, seed: request.seed + rounds.length * 7919, earlier: rounds }));
  const boards = new Set(rounds.map(({ filledTiles }) => String(filledTiles)));
  if (boards.size < roundCount) return `only ${boards.size} different rounds`;
  const { filledTiles, width, height } = first;
  return {
    cells: width * height,
    'cells to remember': filledTiles.length,
    'ways to choose them, as a power of 2': Math.log2(waysToChoose(width * height, filledTiles.length)),
  };
}

const waysToChoose = (cells: number, chosen: number): number =>
  chosen === 0 ? 1 : (waysToChoose(cells - 1, chosen - 1) * cells) / chosen;
