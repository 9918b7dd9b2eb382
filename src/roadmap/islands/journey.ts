import { asCount } from '../../base/read';
import type { RouteArguments } from '../../navigation/navigator';
import type { VimzoCostume } from '../../ui/art/vimzo/costumes';
import { segmentTypes } from '../model/bundle';
import { roadmap } from '../model/roadmap';
import { vimzoOf } from '../vimzos/catalogue';

/** The place after the last island. */
export const comingSoon = segmentTypes.length;

/** Where the player is among the islands. */
export interface Journey {
  /** The island that is played now, or `comingSoon` after the last one. */
  current: number;
  /** The furthest island that can be played. */
  highest: number;
  /** The island that was just won, and is to be celebrated. */
  won: number | null;
  /** How many stops of the current island are done. */
  stopsDone: number;
  /** Who stands on the current island. */
  vimzo: VimzoCostume | undefined;
}

/** By itself the player's own journey. */
export function readJourney(args: RouteArguments): Journey {
  const won = asCount(args.completedSegmentIndex);
  const reached = roadmap.isJourneyComplete.peek() ? comingSoon : roadmap.reachedIsland.peek();
  const isWon = won !== undefined && won < comingSoon;
  const current = Math.min(comingSoon, isWon ? won + 1 : (asCount(args.currentSegmentIndex) ?? reached));
  const ownStop = current === reached ? roadmap.current.peek()?.bundleIndexWithinSegment : undefined;
  const lastWon = roadmap.islands.peek()[current]?.bundles.findLast(roadmap.isVimzoWon);
  return {
    current,
    highest: Math.max(current, asCount(args.highestSegmentIndex) ?? 0),
    won: isWon ? won : null,
    stopsDone: ownStop ?? 0,
    vimzo: lastWon?.segmentVimzoTypeEnum ? vimzoOf(lastWon.segmentVimzoTypeEnum, true) : undefined,
  };
}
