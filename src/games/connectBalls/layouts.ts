import type { Random } from '../../base/random';
import type { Pair } from './joinPairs';

export interface Size {
  readonly width: number;
  readonly height: number;
  /** How many pairs of balls. */
  readonly count: number;
}

type Layout = (size: Size, random: Random) => Pair[];

/**
 * Places for the balls that each ask for a thought of their own, in the order in which the configuration counts them.
 * Not all of them can be joined.
 */
export const layouts: readonly Layout[] = [inRow, onBanks, aroundEnds, inWhirl];

/** A row of balls from edge to edge: each line passes above or below it. */
function inRow({ width, height, count }: Size, random: Random): Pair[] {
  const row = random.between(1, height - 2);
  const isInRow = (cell: number) => Math.floor(cell / width) === row;
  const cells = random.shuffle(cellsOf(width, height));
  const balls = [...cells.filter(isInRow), ...cells.filter(cell => !isInRow(cell))].slice(0, 2 * count);
  return pairUp(random.shuffle(balls));
}

const movedAcross = 3;

/** Two rows face each other in another order: some lines have to arrive from behind. */
function onBanks({ width, height, count }: Size, random: Random): Pair[] {
  const row = cellsOf(width, 1);
  const across = someOf(row, count, random);
  for (let i = 0; i < movedAcross; i++)
    across.splice(random.int(count), 0, ...across.splice(random.int(count), 1));
  return someOf(row, count, random).map((ball, i) => [ball, (height - 3) * width + across[i]!]);
}

/**
 * Between two balls at the edge lies a third: their line has to go around the whole line that begins there. A fourth one
 * bars the long way along the edge.
 */
function aroundEnds({ width, height, count }: Size, random: Random): Pair[] {
  const edge = ringOf(width, height, 0);
  const start = random.int(edge.length);
  const [one, between, other, ...rest] = [...edge.slice(start), ...edge.slice(0, start)];
  const cells = cellsOf(width, height);
  const [bar, inner] = [random.pick(rest), random.pick(cells.filter(cell => !edge.includes(cell)))];
  const taken = [one, between, other, bar, inner];
  const [barred, ...strewn] = random.shuffle(cells.filter(cell => !taken.includes(cell)));
  return [[one!, other!], [between!, inner], [bar, barred!], ...pairUp(strewn)].slice(0, count) as Pair[];
}

/** From the edge to the middle, and all the way round: lines that turn the same way make room for each other. */
function inWhirl({ width, height, count }: Size, random: Random): Pair[] {
  const [edge, inner, middle] = [0, 1, 2].map(inset => ringOf(width, height, inset));
  const leastTurn = Math.ceil(count / 4);
  const turn = random.between(leastTurn, count - leastTurn);
  const ends = someOf(middle!.length < count ? inner! : middle!, count, random);
  return someOf(edge!, count, random).map((ball, i) => [ball, ends[(i + turn) % count]!]);
}

const cellsOf = (width: number, height: number): number[] => [...Array(width * height).keys()];

/** The cells that lie so far from the edge, the way round. */
function ringOf(width: number, height: number, inset: number): number[] {
  const [right, bottom] = [width - 1 - inset, height - 1 - inset];
  const ring: number[] = [];
  for (let x = inset; x < right; x++) ring.push(inset * width + x);
  for (let y = inset; y < bottom; y++) ring.push(y * width + right);
  for (let x = right; x > inset; x--) ring.push(bottom * width + x);
  for (let y = bottom; y > inset; y--) ring.push(y * width + inset);
  return ring;
}

/** They stay in their order. */
function someOf(cells: readonly number[], count: number, random: Random): number[] {
  const chosen = new Set(random.shuffle(cells).slice(0, count));
  return cells.filter(cell => chosen.has(cell));
}

const pairUp = (cells: readonly number[]): Pair[] =>
  Array.from({ length: Math.floor(cells.length / 2) }, (_, i) => [cells[2 * i]!, cells[2 * i + 1]!]);
