import { createRandom, type Random } from '../../src/base/random';
import { type Edge, endOf, isSame, startOf } from '../../src/games/drawOneLine/outline';

const tries = 2000;

/** How often, from 0 to 1, somebody draws it all who begins anywhere and turns anywhere. */
export function easeOf(edges: readonly Edge[]): number {
  const random = createRandom(1);
  let drawn = 0;
  for (let i = 0; i < tries; i++) if (drawsAtRandom(edges, random)) drawn++;
  return drawn / tries;
}

export function drawsAtRandom(edges: readonly Edge[], random: Random): boolean {
  const left = new Set(edges);
  const first = random.pick(edges);
  let place = random.pick([startOf(first), endOf(first)]);
  for (;;) {
    const ways = [...left].flatMap(edge => [
      ...(isSame(startOf(edge), place) ? [{ edge, to: endOf(edge) }] : []),
      ...(isSame(endOf(edge), place) ? [{ edge, to: startOf(edge) }] : []),
    ]);
    if (ways.length === 0) return left.size === 0;
    const { edge, to } = random.pick(ways);
    left.delete(edge);
    place = to;
  }
}
