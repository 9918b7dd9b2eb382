import { createRandom, type Random } from '../../base/random';
import { bend, type CutWalk, linesOf, moveCell, startWalk } from '../levels/cutWalk';
import { stepsBetween } from '../levels/groupedGrid';
import { nearestToDifficulty } from '../levels/pickByDifficulty';
import type { LevelBuilder } from '../levels/request';
import { deadEndsOn } from './carelessPlay';
import type { ConnectBallsLevel, Route } from './grid';
import { mostPairs } from './pairLooks';
import { difficultyScores } from './scores';

/** Each begins anew, since some walks can't be tangled up. */
const tangleCount = 3;
const changeCount = 170;
/** So many boards are tried out, … */
const triedCount = 32;
/** … and the choice is among those on which careless players get stuck most often. */
const trickyCount = 5;
/** With three cells a line's balls are never side by side. */
const shortest = 3;
/** The choice by difficulty needs some boards to choose from. */
const fewestCandidates = 12;

interface Size {
  width: number;
  height: number;
  count: number;
}

/** Simple boards are tangled up more and more. On the way stands the one nearest to the wanted difficulty. */
export const buildLevel: LevelBuilder<ConnectBallsLevel> = ({ sizes, tuning, fraction, seed }) => {
  const [width = 5, height = 5, lines = 3] = sizes;
  const most = Math.min(mostPairs, Math.floor((width * height) / shortest));
  const size = { width, height, count: Math.max(1, Math.min(Math.max(2, lines), most)) };
  const { maxLength, minEndDistance } = lineLimits(size, fraction);
  const random = createRandom(seed);
  const countDeadEnds = deadEndsOn(size);
  const boards = Array.from({ length: tangleCount }, () => tangle(size, maxLength, random)).flat();
  const tricky = random
    .shuffle(spacious(boards, minEndDistance))
    .slice(0, triedCount)
    .map(board => ({ board, deadEnds: countDeadEnds(board, random) }))
    .sort((a, b) => b.deadEnds - a.deadEnds)
    .slice(0, trickyCount);
  return nearestToDifficulty(
    tricky.map(({ board }) => board),
    difficultyScores,
    tuning,
    fraction,
  );
};

/** How long a line may be, and how far apart its balls should be. */
export function lineLimits({ width, height, count }: Size, fraction: number) {
  const cells = width * height;
  const wanted = Math.max(Math.round(Math.min(width, height) * (0.4 * fraction + 0.45)), 3);
  return {
    maxLength: Math.max(Math.round(Math.max(Math.floor(cells / count), 2) * 1.4), 5),
    minEndDistance: Math.min(wanted, Math.max(Math.floor((cells * 0.8) / count), 2)),
  };
}

function tangle(size: Size, maxLength: number, random: Random): ConnectBallsLevel[] {
  const { width, height, count } = size;
  let walk = startWalk(width, height, count, Math.min(width * height, count * maxLength), random);
  const boards = [boardOf(walk)];
  let most = difficultyScores.crossings(boards[0]!);
  for (let i = 0; i < changeCount; i++) {
    const changed =
      random.int(2) === 0
        ? moveCell(walk, shortest, maxLength, random)
        : bend(walk, random.between(1, 3), random);
    const board = boardOf(changed);
    const crossings = difficultyScores.crossings(board);
    if (crossings < most) continue;
    [walk, most] = [changed, crossings];
    boards.push(board);
  }
  return boards;
}

function boardOf(walk: CutWalk): ConnectBallsLevel {
  const { width, height } = walk;
  const lines = linesOf(walk).map(line => stretch(line, width));
  const firstBall = (line: Route) => Math.min(line[0]!, line.at(-1)!);
  return { width, height, lines: lines.sort((a, b) => firstBall(a) - firstBall(b)) };
}

/** Leaves away up to two cells at each end if that takes the balls further apart. */
function stretch(line: Route, width: number): Route {
  const reach = (start: number, end: number) => stepsBetween(line[start]!, line[end]!, width);
  const last = line.length - 1;
  let best: [number, number] = [0, last];
  for (let start = 0; start <= 2; start++) {
    for (let end = last; end >= Math.max(last - 2, start + shortest - 1); end--) {
      if (reach(start, end) > reach(...best)) best = [start, end];
    }
  }
  return line.slice(best[0], best[1] + 1);
}

/** The boards whose balls are as far from their partners as wanted, or as near to that as enough boards come. */
function spacious(boards: readonly ConnectBallsLevel[], wanted: number): readonly ConnectBallsLevel[] {
  const least = ({ width, lines }: ConnectBallsLevel) =>
    Math.min(...lines.map(line => stepsBetween(line[0]!, line.at(-1)!, width)));
  for (let distance = wanted; distance > shortest - 1; distance--) {
    const fitting = boards.filter(board => least(board) >= distance);
    if (fitting.length >= fewestCandidates) return fitting;
  }
  return boards;
}
