import { createRandom, type Random } from '../../src/base/random';
import { type Edge, endOf, isSame, type Point, startOf } from '../../src/games/drawOneLine/outline';

const tries = 2000;

/** How often, from 0 to 1, somebody draws it all who begins anywhere and turns anywhere. */
export function easeOf(edges: readonly Edge[]): number {
  const random = createRandom(1);
  let drawn = 0;
  for (let i = 0; i < tries; i++) if (drawAtRandom(edges, random) === edges.length) drawn++;
  return drawn / tries;
}

/** How many lines are drawn before there is none to go on with. */
export function drawAtRandom(edges: readonly Edge[], random: Random): number {
  const first = random.pick(edges);
  return drawFrom(random.pick([startOf(first), endOf(first)]), edges, random);
}

/** With `foresight`, no way is taken that is seen to end within so many lines. */
export function drawFrom(start: Point, edges: readonly Edge[], random: Random, foresight = 0): number {
  const left = new Set(edges);
  for (let place = start; ; ) {
    const ways = waysFrom(place, left);
    if (ways.length === 0) return edges.length - left.size;
    const open = ways.filter(way => goesOn(way, left, foresight));
    const { edge, to } = random.pick(open.length > 0 ? open : ways);
    left.delete(edge);
    place = to;
  }
}

interface Way {
  edge: Edge;
  to: Point;
}

const waysFrom = (place: Point, left: ReadonlySet<Edge>): Way[] =>
  [...left].flatMap(edge => [
    ...(isSame(startOf(edge), place) ? [{ edge, to: endOf(edge) }] : []),
    ...(isSame(endOf(edge), place) ? [{ edge, to: startOf(edge) }] : []),
  ]);

function goesOn({ edge, to }: Way, left: ReadonlySet<Edge>, lines: number): boolean {
  const others = new Set(left);
  others.delete(edge);
  return lines === 0 || others.size === 0 || waysFrom(to, others).some(way => goesOn(way, others, lines - 1));
}
