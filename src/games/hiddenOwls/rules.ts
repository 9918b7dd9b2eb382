import type { OwlsLevel } from './level';

/** The cells that the player has tapped. */
export interface OwlsState {
  readonly found: readonly number[];
  readonly wrong: readonly number[];
}

export const startState: OwlsState = { found: [], wrong: [] };

/** There are as many taps as owls. */
export const tapsLeft = (level: OwlsLevel, { found, wrong }: OwlsState): number =>
  level.filledTiles.length - found.length - wrong.length;

export const isSolved = (level: OwlsLevel, { found }: OwlsState): boolean =>
  found.length === level.filledTiles.length;

/** `undefined` for a tap that doesn't count: on a cell tapped before, or after the last one. */
export function tapCell(level: OwlsLevel, state: OwlsState, cell: number): OwlsState | undefined {
  const { found, wrong } = state;
  if (tapsLeft(level, state) === 0 || found.includes(cell) || wrong.includes(cell)) return undefined;
  return level.filledTiles.includes(cell)
    ? { found: [...found, cell], wrong }
    : { found, wrong: [...wrong, cell] };
}

/** The owls that still hide in cells which nobody has tapped. */
export const owlsLeft = (level: OwlsLevel, { found }: OwlsState): number[] =>
  level.filledTiles.filter(cell => !found.includes(cell));
