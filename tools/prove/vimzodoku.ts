import { type Difficulty, difficulties } from '../../src/base/games';
import { makeRequest } from '../../src/games/levels/makeRequest';
import { queensLevelSeed } from '../../src/games/levels/queensLevelSeed';
import { reasonThrough } from '../../src/games/vimzodoku/deduction';
import { attacks, sideNeighbours } from '../../src/games/vimzodoku/grid';
import { buildLevel, type VimzodokuLevel } from '../../src/games/vimzodoku/level';
import type { Report } from './proof';

/** Every level has one solution, the stored one, and reasoning alone finds it. */
export function prove(seeds: number): Report {
  const failures: string[] = [];
  const notes: string[] = [];
  for (const difficulty of difficulties) {
    const times: number[] = [];
    for (let level = 0; level < seeds; level++) {
      const start = performance.now();
      const board = buildLevel(requestOf(level, difficulty));
      times.push(performance.now() - start);
      const fault = faultOf(board);
      if (fault) failures.push(`${difficulty}, level ${level}: ${fault}`);
    }
    times.sort((a, b) => a - b);
    const at = (part: number) => times[Math.floor(part * (times.length - 1))]!.toFixed(1);
    notes.push(`${difficulty}: median ${at(0.5)} ms, slowest ${at(1)} ms`);
  }
  return { checked: seeds * difficulties.length, failures, notes };
}

const requestOf = (level: number, difficulty: Difficulty) =>
  makeRequest('vimzodoku', {
    level,
    difficulty,
    round: 0,
    seed: queensLevelSeed(level, 0, difficulties.indexOf(difficulty)),
    language: 'en-US',
  });

export function faultOf(level: VimzodokuLevel): string | undefined {
  const { boardSize, regions, solution } = level;
  const queens = solution.flatMap((value, cell) => (value === 1 ? [cell] : []));
  const isAttacked = queens.some(queen => queens.some(other => attacks(level, queen, other)));
  if (queens.length !== boardSize || isAttacked) return 'the stored solution breaks a rule';
  if (!queens.every(queen => isConnected(level, regions[queen]!))) return 'a region falls apart';
  if (countQueensSolutions(level) !== 1) return 'more than one solution';
  if (reasonThrough(level).queens !== boardSize) return 'it needs a guess';
  return undefined;
}

function isConnected({ boardSize, regions }: VimzodokuLevel, region: number): boolean {
  const reached = new Set([regions.indexOf(region)]);
  for (const cell of reached) {
    for (const next of sideNeighbours(boardSize, cell)) if (regions[next] === region) reached.add(next);
  }
  return reached.size === regions.filter(other => other === region).length;
}

/** Tries every arrangement; 2 stands for two or more. */
export function countQueensSolutions(level: VimzodokuLevel): number {
  const { boardSize } = level;
  const queens: number[] = [];
  const countFrom = (row: number): number => {
    if (row === boardSize) return 1;
    let count = 0;
    for (let cell = row * boardSize; cell < (row + 1) * boardSize && count < 2; cell++) {
      if (queens.some(queen => attacks(level, queen, cell))) continue;
      queens.push(cell);
      count += countFrom(row + 1);
      queens.pop();
    }
    return Math.min(2, count);
  };
  return countFrom(0);
}
