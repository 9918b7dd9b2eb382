import { goal, type Move, type Rod } from './rules';

/** The shortest way to a solved board. No player sees it: their moves are measured by it, and it wins levels for tests. */
export function wayHome(rods: readonly Rod[]): Move[] {
  const moves: Move[] = [];
  const rodOf = new Map(rods.flatMap((rod, i) => rod.map(ring => [ring, i] as const)));
  /** Piles up a ring and all smaller ones. */
  const gather = (ring: number, to: number): void => {
    if (ring === 0) return;
    const from = rodOf.get(ring)!;
    if (from !== to) {
      gather(ring - 1, 3 - from - to);
      moves.push({ from, to });
      rodOf.set(ring, to);
    }
    gather(ring - 1, to);
  };
  gather(rodOf.size, goal);
  return moves;
}

/** Who thinks ahead still errs on a long way. */
export const movesNeeded = (rods: readonly Rod[]): number => 1.25 * wayHome(rods).length;
