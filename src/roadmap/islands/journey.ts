import { asCount } from '../../base/read';
import type { RouteArguments } from '../../navigation/navigator';
import { bundlesPerSegment, segmentTypes } from '../model/bundle';
import { islandStart } from '../model/entries';
import { islandBundleCount, type Land, landAt } from '../model/places';
import { roadmap } from '../model/roadmap';
import { type PathVimzo, vimzoBeside } from '../model/vimzos';

/** The map's place above the last island, where the path goes on along the ranks. */
export const above = segmentTypes.length;

/** Where the player is among the islands. */
export interface Journey {
  /** The islands, and the rank above them that is played now or will be the first. */
  lands: readonly Land[];
  /** The one that is played now, by its place. */
  current: number;
  /** The furthest one that can be played. */
  highest: number;
  /** The island that was just won, and is to be celebrated. */
  won: number | null;
  /** How many stops the current one has, and how many are done. */
  stopCount: number;
  stopsDone: number;
  /** Who stands there. */
  vimzo: PathVimzo | null;
}

/** By itself the player's own journey. */
export function readJourney(args: RouteArguments): Journey {
  const won = asCount(args.completedSegmentIndex);
  const reached = roadmap.isJourneyComplete.peek() ? above : roadmap.reachedIsland.peek();
  const isWon = won !== undefined && won < above;
  const current = Math.min(above, isWon ? won + 1 : (asCount(args.currentSegmentIndex) ?? reached));

  const start = islandStart.peek() ?? 0;
  const index = roadmap.currentIndex.peek();
  const stops = current === reached ? (roadmap.reached.peek().at(-1)?.bundles ?? []) : [];
  // An island's first Vimzo comes with it, and waits at its third stop.
  const isNear = (stop: number) => stop <= index + 2;
  const lastWon = stops.findLast(stop => isNear(stop.bundleGlobalIndex) && roadmap.isVimzoWon(stop));
  return {
    lands: [...segmentTypes, landAt(Math.max(index, start + islandBundleCount), start)],
    current,
    highest: Math.max(current, asCount(args.highestSegmentIndex) ?? 0),
    won: isWon ? won : null,
    stopCount: stops.length || bundlesPerSegment,
    stopsDone: stops.filter(stop => roadmap.stateOf(stop) === 'done').length,
    vimzo: lastWon ? vimzoBeside(lastWon) : null,
  };
}
