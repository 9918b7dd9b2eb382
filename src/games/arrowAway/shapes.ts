import { type Arrow, type ArrowBoard, type Direction, ways } from './boardText';
import type { Point } from './camera';
import { ownersOf } from './rules';

/* All in cells: the middle of the first one is 0.5, 0.5. */

const hues = ['#4ef1f7', '#b296ff', '#ff6fc1', '#ffa42e', '#6cc2ff', '#ffd84f'];

/** A head that points to the right, from its tip round to its tip. */
const head: readonly (readonly [command: string, ...numbers: number[]])[] = [
  ['M', 0.37, 0],
  ['Q', 0.37, -0.06, 0.3, -0.09],
  ['L', -0.18, -0.31],
  ['Q', -0.32, -0.36, -0.28, -0.24],
  ['L', -0.2, 0],
  ['L', -0.28, 0.24],
  ['Q', -0.32, 0.36, -0.18, 0.31],
  ['L', 0.3, 0.09],
  ['Q', 0.37, 0.06, 0.37, 0],
];

const round = (value: number) => Math.round(value * 1000) / 1000;

export const middleOf = (cell: number, cols: number): Point => ({
  x: (cell % cols) + 0.5,
  y: Math.floor(cell / cols) + 0.5,
});

export function headAt({ x, y }: Point, direction: Direction): string {
  const [dx, dy] = ways[direction];
  const turned = head.map(([command, ...numbers]) => {
    const places: number[] = [];
    for (let i = 0; i < numbers.length; i += 2) {
      const [along, across] = [numbers[i]!, numbers[i + 1]!];
      places.push(round(x + along * dx - across * dy), round(y + along * dy + across * dx));
    }
    return command + places.join(' ');
  });
  return `${turned.join('')}z`;
}

/** What an arrow covers after it has run on by some cells, along its own bends and then straight on. */
export function arrowAfter(
  { cells, direction }: Arrow,
  cols: number,
  run: number,
): { line: string; tip: Point } {
  const [dx, dy] = ways[direction];
  const last = cells.length - 1;
  const first = middleOf(cells[0]!, cols);
  // Counted from the tail.
  const placeAt = (length: number): Point => {
    if (length >= last) return { x: first.x + dx * (length - last), y: first.y + dy * (length - last) };
    const whole = Math.floor(length);
    const [from, to] = [middleOf(cells[last - whole]!, cols), middleOf(cells[last - whole - 1]!, cols)];
    const part = length - whole;
    return { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part };
  };
  const places = [placeAt(run)];
  for (let cell = Math.floor(run) + 1; cell < last; cell++) places.push(placeAt(cell));
  const tip = placeAt(run + last);
  places.push(tip);
  return { line: `M${places.map(({ x, y }) => `${round(x)} ${round(y)}`).join('L')}`, tip };
}

/** A colour for each arrow that those beside it don't have. */
export function coloursOf(board: ArrowBoard): readonly string[] {
  const { rows, cols, arrows } = board;
  const owners = ownersOf(board);
  const colours: number[] = [];
  for (const [i, { cells }] of arrows.entries()) {
    const around = hues.map(() => 0);
    for (const cell of cells) {
      const column = cell % cols;
      const beside = [
        column > 0 ? cell - 1 : -1,
        column < cols - 1 ? cell + 1 : -1,
        cell - cols,
        cell + cols < rows * cols ? cell + cols : -1,
      ];
      for (const other of beside) {
        const colour = colours[owners[other] ?? -1];
        if (colour !== undefined) around[colour]!++;
      }
    }
    const fewest = Math.min(...around);
    // Begins elsewhere each time, so that all colours are used.
    const turn = around.map((_, k) => (k + i) % hues.length);
    colours.push(turn.find(colour => around[colour] === fewest)!);
  }
  return colours.map(colour => hues[colour]!);
}
