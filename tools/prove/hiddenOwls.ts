import { difficulties, type GameId } from '../../src/base/games';
import { gameLevelConfig } from '../../src/config/levels';
import { buildLevel } from '../../src/games/hiddenOwls/level';
import { makeRequest } from '../../src/games/levels/makeRequest';
import type { LevelBuilder } from '../../src/games/levels/request';
import type { Report } from './proof';

export const prove = (seeds: number): Report => proveCellsToRemember('hiddenOwls', buildLevel, seeds);

interface CellsToRemember {
  filledTiles: number[];
  width: number;
  height: number;
}

/** Goes through every board size that the configuration has, at the first level that gets it. */
export function proveCellsToRemember(
  game: GameId,
  build: LevelBuilder<CellsToRemember>,
  seeds: number,
): Report {
  const failures: string[] = [];
  const notes: string[] = [];
  for (const difficulty of difficulties) {
    const rules = gameLevelConfig.peek()[game].levelConfig[difficulty];
    let slowest = 0;
    for (let seed = 0; seed < seeds; seed++) {
      const { sizes, range } = rules[seed % rules.length]!;
      const request = makeRequest(game, { difficulty, level: range[0]!, round: 0, seed, language: 'en-US' });
      const start = performance.now();
      const level = build(request);
      slowest = Math.max(slowest, performance.now() - start);
      const fault =
        faultOf(level, sizes) ?? (isSame(build(request), level) ? undefined : 'differs the second time');
      if (fault) failures.push(`${difficulty}, ${sizes.join(':')}, seed ${seed}: ${fault}`);
    }
    notes.push(`${difficulty}: ${rules.length} sizes, slowest ${slowest.toFixed(1)} ms`);
  }
  return { checked: seeds * difficulties.length, failures, notes };
}

function faultOf({ filledTiles, width, height }: CellsToRemember, sizes: readonly number[]) {
  const [rows, columns, count] = sizes;
  if (height !== rows || width !== columns) return `${height} rows and ${width} columns`;
  if (filledTiles.length !== count) return `${filledTiles.length} cells`;
  const isInOrder = filledTiles.every((cell, i) => i === 0 || cell > filledTiles[i - 1]!);
  if (!isInOrder || filledTiles[0]! < 0 || filledTiles.at(-1)! >= width * height)
    return `cells ${filledTiles}`;
  return undefined;
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);
