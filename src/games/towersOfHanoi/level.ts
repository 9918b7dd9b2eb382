import type { Difficulty } from '../../base/games';
import type { LevelBuilder } from '../levels/request';
import { applyMove, fits, goal, type Rod } from './rules';

export interface HanoiLevel {
  readonly rods: readonly Rod[];
}

/** How many levels have 3 rings, 4 rings … The last number of rings stays until the end of the game. */
const levelCounts = [3, 11, 11, 43, 43, 171, 171, 240, 215, 201, 183];
const fewestRings = 3;
const mostRings = 13;
/** Beyond so many stations a level would take thousands of moves. */
const mostStations = 171;

const moreRings: Record<Difficulty, number> = { easy: 0, medium: 1, hard: 2 };

/**
 * The whole tower stands on the last rod and walks away from it by the shortest way. A level is a station on that walk,
 * so the way back always solves it. Where it is to be harder, a taller tower has come as far on its longer walk.
 */
export const buildLevel: LevelBuilder<HanoiLevel> = ({ level, difficulty }) => {
  const rings = ringsAt(level);
  const stationCount = walkAway(rings).length;
  const stations = walkAway(Math.min(mostRings, rings + moreRings[difficulty]));
  const count = (level % stationCount) + 1;
  return { rods: stations[Math.floor((count * stations.length) / stationCount) - 1]! };
};

function ringsAt(level: number): number {
  let end = 0;
  const index = levelCounts.findIndex(count => {
    end += count;
    return level < end;
  });
  return index === -1 ? mostRings : fewestRings + index;
}

/** Each pair of rods has one legal move. Made in turns, these moves are the shortest way for a whole tower. */
const pairs = [
  [0, 1],
  [0, 2],
  [1, 2],
] as const;

/** The rods after each round of three moves, until the tower has reached the first rod. */
function walkAway(rings: number): Rod[][] {
  const tower = Array.from({ length: rings }, (_, i) => rings - i);
  let rods: Rod[] = [0, 1, 2].map(rod => (rod === goal ? tower : []));
  const stations: Rod[][] = [];
  while (rods[0]!.length < rings && stations.length < mostStations) {
    for (const [one, other] of pairs) {
      const move = [
        { from: one, to: other },
        { from: other, to: one },
      ].find(move => fits(rods, move));
      if (move) rods = applyMove(rods, move);
    }
    stations.push(rods);
  }
  return stations;
}
