import { createRandom } from '../../base/random';
import { type GroupedGrid, groupability, strewGroups } from '../levels/groupedGrid';
import { nearestToDifficulty } from '../levels/pickByDifficulty';
import type { LevelBuilder } from '../levels/request';
import { kinds, type Shell } from './kinds';

export interface ShellsLevel {
  /** Row by row. */
  items: Shell[];
  width: number;
  height: number;
  /** Seconds until a wave comes over the beach, and from each to the next. */
  calm?: number;
}

const tries = 150;
/** A kind that is further ahead is seen without counting. */
const longestLead = 2;
/** The easiest of very many beaches would be seen at a glance. */
const candidates = 12;

export const buildLevel: LevelBuilder<ShellsLevel> = ({ level, round, seed, sizes, fraction, tuning }) => {
  const [rows, columns, groups, calm] = sizes;
  if (!rows || !columns || !groups || groups > kinds.length)
    throw new RangeError('a beach needs rows, columns and kinds');
  const random = createRandom(seed);
  const forms = random.shuffle(kinds).map(({ forms }) => random.pick<Shell>(forms));
  const itemsOf = ({ cells }: GroupedGrid) => cells.map(cell => forms[cell!.group]!);
  // Every answer is right as often as any other, also "equal", although hard beaches are nearly level.
  // The very first beach is the one that the game explains itself on.
  const isFirst = level === 0 && round === 0;
  const isLevel = random.int(groups + 1) === 0 && !isFirst;
  // The first shell to be seen is of any kind, and so the first answer is as good as the others.
  const beaches = Array.from({ length: tries }, () =>
    strewGroups({ rows, columns, groups, fillsAll: true, starts: [0] }, random),
  );
  const fitting = beaches.filter(beach => {
    const lead = leadOf(beach);
    return isLevel ? lead === 0 : lead > 0 && lead <= longestLead;
  });
  const beach = nearestToDifficulty(
    (fitting.length > 0 ? fitting : beaches).slice(0, candidates),
    { groupability: grid => -groupability(grid), equality: grid => -spread(grid) },
    tuning,
    fraction,
  );
  return { items: itemsOf(beach), width: columns, height: rows, ...(calm && { calm }) };
};

function countsOf({ cells }: GroupedGrid): number[] {
  const counts: number[] = [];
  for (const cell of cells) counts[cell!.group] = (counts[cell!.group] ?? 0) + 1;
  return counts;
}

/** By how many shells the most frequent kind is ahead of the next one. */
function leadOf(beach: GroupedGrid): number {
  const [most, next] = countsOf(beach).toSorted((a, b) => b - a);
  return most! - (next ?? 0);
}

/** How far the counts of the kinds are from each other. */
function spread(beach: GroupedGrid): number {
  const counts = countsOf(beach);
  const mean = beach.cells.length / counts.length;
  return Math.sqrt(counts.reduce((sum, count) => sum + (count - mean) ** 2, 0) / counts.length);
}
