import type { Fruit } from './fruits';

export const capacity = 4;
export const mostTubes = 10;

export interface Piece {
  readonly id: number;
  readonly fruit: Fruit;
}

/** Top piece first. There is never a gap below a piece. */
export type Tube = readonly Piece[];

export interface Pour {
  readonly from: number;
  readonly to: number;
  readonly count: number;
}

/**
 * About as many pours as somebody needs who thinks ahead: one for all that lies together, unless it is at the bottom
 * and its kind can gather there, and some for room.
 */
export function poursNeeded(fruits: readonly (readonly Fruit[])[]): number {
  const runs = fruits.flatMap(tube => tube.filter((fruit, i) => fruit !== tube[i - 1]));
  const gathering = new Set(fruits.flatMap(tube => tube.at(-1) ?? []));
  return runs.length - gathering.size + Math.max(0.5, fruits.length - 5.5);
}

export function fillTubes(fruits: readonly (readonly Fruit[])[]): Tube[] {
  let id = 0;
  return fruits.map(tube => tube.map(fruit => ({ id: id++, fruit })));
}

/** What would flow from one tube into another: the equal pieces on top, as many as there is room for. */
export function pourBetween(tubes: readonly Tube[], from: number, to: number): Pour | undefined {
  const [source, target] = [tubes[from]!, tubes[to]!];
  const fruit = source[0]?.fruit;
  const fits = target.length === 0 || target[0]!.fruit === fruit;
  const count = Math.min(runLength(source), capacity - target.length);
  return from !== to && fits && count > 0 ? { from, to, count } : undefined;
}

function runLength(tube: Tube): number {
  const end = tube.findIndex(({ fruit }) => fruit !== tube[0]!.fruit);
  return end === -1 ? tube.length : end;
}

/** The top piece leaves first and comes to lie lowest. */
export function applyPour(tubes: readonly Tube[], { from, to, count }: Pour): Tube[] {
  const moved = tubes[from]!.slice(0, count).reverse();
  return tubes.map((tube, i) => {
    if (i === from) return tube.slice(count);
    return i === to ? [...moved, ...tube] : tube;
  });
}

export const isComplete = (tube: Tube): boolean => tube.length === capacity && runLength(tube) === capacity;

export const isSolved = (tubes: readonly Tube[]): boolean =>
  tubes.every(tube => tube.length === 0 || isComplete(tube));

/** Tubes in another order are the same board. */
export const keyOf = (tubes: readonly Tube[]): string =>
  tubes
    .map(tube => tube.map(({ fruit }) => fruit).join())
    .sort()
    .join('|');

/** Beyond so many boards there is hope enough. */
const horizon = 60;

/** Whether nothing leads on from here: no pour, or only some that go round in circles. */
export function isDeadEnd(tubes: readonly Tube[]): boolean {
  const seen = new Set([keyOf(tubes)]);
  const open = [tubes];
  for (let board = open.pop(); board; board = open.pop()) {
    if (isSolved(board)) return false;
    for (const next of boardsAfter(board)) {
      const key = keyOf(next);
      if (seen.has(key)) continue;
      if (seen.size === horizon) return false;
      seen.add(key);
      open.push(next);
    }
  }
  return true;
}

export const boardsAfter = (tubes: readonly Tube[]): Tube[][] =>
  tubes.flatMap((_, from) =>
    tubes.flatMap((_, to) => {
      const pour = pourBetween(tubes, from, to);
      return pour ? [applyPour(tubes, pour)] : [];
    }),
  );
