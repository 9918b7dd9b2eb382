import { createRandom } from '../../base/random';
import { bend, type CutWalk, countTurns, linesOf, moveCell, startWalk } from '../levels/cutWalk';
import { stepsBetween } from '../levels/groupedGrid';
import { nearestToDifficulty } from '../levels/pickByDifficulty';
import type { LevelBuilder } from '../levels/request';
import { type CarelessEnds, playCarelessly } from './carelessPlay';
import { pickColours } from './colours';

/** Cells from one robot to the other, each beside the next. Cells are counted row by row. */
export type Line = readonly number[];

export interface FlowsLevel {
  /** Cells to a side. */
  readonly size: number;
  /** One for each pair of robots. Together they fill the board. */
  readonly lines: readonly Line[];
  /** By line, the place of its colour among `flowLooks`. */
  readonly colours: readonly number[];
}

const candidateCount = 200;
const patience = 4000;
/** So many of them are tried out. */
const triedCount = 40;
/** Much more than the looks of a board, what happens on it makes it hard. */
const weightOfTraps = 2;
/** With three cells the robots of a line can stand apart. */
const shortest = 3;

/** The lines are cut from one walk through all cells, so every board can be filled. */
export const buildLevel: LevelBuilder<FlowsLevel> = ({ sizes, tuning, fraction, seed }) => {
  const [size = 5, , colourCount = 3] = sizes;
  const random = createRandom(seed);
  const colours = pickColours(Math.max(1, Math.min(colourCount, Math.floor(size ** 2 / shortest))), random);
  const longest = Math.round((1.7 * size ** 2) / colours.length);
  let walk = startWalk(size, size, colours.length, size ** 2, random);
  const candidates: CutWalk[] = [];
  for (let i = 0; i < patience && candidates.length < candidateCount; i++) {
    walk = moveCell(bend(walk, size, random), shortest, longest, random);
    if (linesOf(walk).every(line => endDistance(line, size) > 1)) candidates.push(walk);
  }
  const boards = (candidates.length > 0 ? candidates : [walk]).map(linesOf);
  const tried = random
    .shuffle(boards)
    .slice(0, triedCount)
    .map(lines => {
      return { lines, ends: playCarelessly({ size, lines }, random) };
    });
  const least = Math.min(...tried.map(({ ends }) => ends.filled));
  const { lines } = nearestToDifficulty(
    tried.filter(({ ends }) => ends.filled === least),
    scoresFor(size),
    { ...tuning, traps: weightOfTraps },
    fraction,
  );
  return { size, lines, colours };
};

interface Candidate {
  readonly lines: readonly Line[];
  readonly ends: CarelessEnds;
}

/** Robots in each other's way, robots that stand close though their line is long, and lines that hide in few turns. */
const scoresFor = (size: number) => ({
  crossings: ({ lines }: Candidate) => countCrossings(lines, size),
  distance: ({ lines }: Candidate) => -sum(lines.map(line => endDistance(line, size) / line.length)),
  complexity: ({ lines }: Candidate) => -sum(lines.map(countTurns)),
  traps: ({ ends }: Candidate) => ends.stuck,
});

const endDistance = (line: Line, size: number): number => stepsBetween(line[0]!, line.at(-1)!, size);
const sum = (values: readonly number[]): number => values.reduce((total, value) => total + value, 0);

function countCrossings(lines: readonly Line[], size: number): number {
  const isBelow = (cell: number, other: number) =>
    cell % size > other % size && Math.floor(cell / size) > Math.floor(other / size);
  const pairs = lines.map(line => [line[0]!, line.at(-1)!] as const);
  let count = 0;
  for (const [i, [a, b]] of pairs.entries()) {
    for (const [c, d] of pairs.slice(i + 1)) {
      const isBetween = (from: number, to: number) =>
        (isBelow(c, from) && isBelow(to, d)) || (isBelow(d, from) && isBelow(to, c));
      count += Number(isBetween(a, b)) + Number(isBetween(b, a));
    }
  }
  return count;
}
