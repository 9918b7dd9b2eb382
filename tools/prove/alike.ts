/**
 * What a board is made of: cells by their number, and groups of what belongs together, such as the cells of one colour
 * or the two ends of a line. Neither the order in a group nor its name means anything; a text is a name that does.
 */
export type Things = number | string | readonly Things[];

/** The same text for all boards that somebody would take for one: turned, mirrored, or in other colours. */
export function likeAnyTurn(things: Things, columns: number, rows = columns): string {
  const looks = [false, true].flatMap(isTransposed =>
    [0, rows - 1].flatMap(bottom =>
      [0, columns - 1].map(right => {
        const place = (cell: number) => {
          const row = Math.abs(bottom - Math.floor(cell / columns));
          const column = Math.abs(right - (cell % columns));
          return isTransposed ? `${column}:${row}` : `${row}:${column}`;
        };
        const size = isTransposed ? `${columns}x${rows}` : `${rows}x${columns}`;
        return `${size} ${inOrder(things, place)}`;
      }),
    ),
  );
  return looks.sort()[0]!;
}

function inOrder(things: Things, place: (cell: number) => string): string {
  if (typeof things === 'number') return place(things);
  if (typeof things === 'string') return things;
  return `(${things
    .map(thing => inOrder(thing, place))
    .sort()
    .join(' ')})`;
}

/** The cells that hold the same, for boards that say of each cell what it holds. `nothing` makes no group. */
export function groupsOf<Value>(cells: readonly Value[], nothing?: Value): number[][] {
  const groups = new Map<Value, number[]>();
  for (const [cell, value] of cells.entries()) {
    if (value === nothing) continue;
    groups.set(value, [...(groups.get(value) ?? []), cell]);
  }
  return [...groups.values()];
}
