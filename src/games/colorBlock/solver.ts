import type { Direction } from './gates';
import { type BoardState, directionsOf, isSolved, slide } from './rules';

export interface Move {
  readonly block: number;
  readonly direction: Direction;
}

/**
 * The moves that clear a board, or nothing if none were found within the limit. Whatever can leave, leaves at once;
 * only where nothing can, the shortest way to free a block is searched for.
 */
export function solve(start: BoardState, limit = 3000): Move[] | undefined {
  const moves: Move[] = [];
  let state = start;
  while (!isSolved(state)) {
    const way = wayToExit(state, limit);
    if (!way) return undefined;
    moves.push(...way.moves);
    state = way.state;
  }
  return moves;
}

interface Way {
  readonly moves: readonly Move[];
  readonly state: BoardState;
}

function wayToExit(start: BoardState, limit: number): Way | undefined {
  const seen = new Set([keyOf(start)]);
  const ways: Way[] = [{ moves: [], state: start }];
  for (const { moves, state } of ways) {
    for (const [index, block] of state.blocks.entries()) {
      for (const direction of directionsOf(block)) {
        const result = slide(state, index, direction);
        if (!result) continue;
        const way = { moves: [...moves, { block: index, direction }], state: result.state };
        if (result.gate !== undefined) return way;
        const key = keyOf(result.state);
        if (seen.has(key) || seen.size >= limit) continue;
        seen.add(key);
        ways.push(way);
      }
    }
  }
  return undefined;
}

const keyOf = ({ blocks }: BoardState): string => blocks.map(({ indexes }) => indexes[0] ?? '').join();
