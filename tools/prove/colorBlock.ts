import { difficulties } from '../../src/base/games';
import { createRandom } from '../../src/base/random';
import { gameLevelConfig } from '../../src/config/levels';
import { buildLevel, type ColorBlockLevel } from '../../src/games/colorBlock/level';
import { type BoardState, directionsOf, isSolved, slide } from '../../src/games/colorBlock/rules';
import { solve } from '../../src/games/colorBlock/solver';
import { makeRequest } from '../../src/games/levels/makeRequest';
import type { Report } from './proof';

/** Every size of board can be cleared, also after moves that lead nowhere. */
export function prove(seeds: number): Report {
  const failures: string[] = [];
  const notes: string[] = [];
  let checked = 0;
  for (const difficulty of difficulties) {
    for (const { sizes, range } of gameLevelConfig.peek().colorBlock.levelConfig[difficulty]) {
      const counts: number[] = [];
      let slowest = 0;
      for (let seed = 0; seed < seeds; seed++) {
        const level = range[0]! + (seed % (range[1]! - range[0]!));
        const request = makeRequest('colorBlock', { difficulty, level, round: 0, seed, language: 'en-US' });
        const start = performance.now();
        const board = buildLevel(request);
        slowest = Math.max(slowest, performance.now() - start);
        counts.push(board.blocks.length);
        checked++;
        const fault = faultOf(board, seed);
        if (fault) failures.push(`${difficulty}, level ${level}, seed ${seed}: ${fault}`);
      }
      const blocks = [...new Set([Math.min(...counts), Math.max(...counts)])].join('–');
      notes.push(`${difficulty} ${sizes.join(':')}: ${blocks} blocks, slowest ${slowest.toFixed(0)} ms`);
    }
  }
  return { checked, failures, notes };
}

const strayMoves = 30;

function faultOf(level: ColorBlockLevel, seed: number): string | undefined {
  if (!isCleared(level)) return 'it can’t be cleared';
  const random = createRandom(seed);
  let state: BoardState = level;
  for (let i = 0; i < strayMoves; i++) {
    const index = random.int(level.blocks.length);
    const result = slide(state, index, random.pick(directionsOf(level.blocks[index]!)));
    if (result) state = result.state;
  }
  return isCleared(state) ? undefined : 'wrong moves can spoil it';
}

function isCleared(start: BoardState): boolean {
  const moves = solve(start) ?? [];
  return isSolved(
    moves.reduce((state, { block, direction }) => slide(state, block, direction)!.state, start),
  );
}
