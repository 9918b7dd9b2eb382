import type { Day } from '../../base/clock';
import { type Entries, within } from '../../data/store';
import type { Win } from '../../data/wins';
import { type RoadmapBundleModel, segmentTypes } from './bundle';
import {
  addBundleScore,
  bundleAt,
  completedSegmentIndex,
  currentBundle,
  currentBundleIndex,
  putBundle,
  shouldDisplayVimzoUnlocked,
} from './entries';
import { hasRoadmap } from './home';
import { bundleScoreForIndex, isComplete, isOnIsland } from './rules';
import { type PathVimzo, vimzoWonBy } from './vimzos';

/** A bundle was finished, and what came of it. */
export interface PathStep {
  readonly finished: RoadmapBundleModel;
  /** The bundle that is open now. Nothing follows the last one. */
  readonly opened: RoadmapBundleModel | undefined;
  readonly vimzo: PathVimzo | null;
  /** The island that was won with it, from 0 to 8. */
  readonly island: number | null;
}

/** A won game counts for the current bundle, wherever it was opened. */
export function pathWin(entries: Entries, { game, day }: Win): PathStep | undefined {
  const bundle = hasRoadmap() ? currentBundle(within(entries)) : undefined;
  if (!game || !bundle?.games.includes(game) || bundle.completedGames.includes(game)) return undefined;
  const played = { ...bundle, completedGames: [...bundle.completedGames, game] };
  if (isComplete(played)) return finishBundle(entries, played, day);
  putBundle(entries, played);
  return undefined;
}

/** Ends the current bundle and pays for it. */
export function finishBundle(entries: Entries, bundle: RoadmapBundleModel, day: Day): PathStep {
  const score = bundleScoreForIndex(bundle.bundleGlobalIndex);
  addBundleScore(entries, day, score);
  return openNextBundle(entries, { ...bundle, bundleEarnedScore: score });
}

/** Goes on from the current bundle, with all that comes of it. */
export function openNextBundle(entries: Entries, finished: RoadmapBundleModel): PathStep {
  putBundle(entries, finished);

  const opened = bundleAt(within(entries), finished.bundleGlobalIndex + 1);
  if (opened) entries.set(currentBundleIndex, opened.bundleGlobalIndex);

  const vimzo = vimzoWonBy(finished);
  if (vimzo) entries.set(shouldDisplayVimzoUnlocked, true);

  const segment = isOnIsland(finished) ? finished.segmentType : null;
  const island = segment && segment !== opened?.segmentType ? segmentTypes.indexOf(segment) : null;
  if (island !== null) entries.set(completedSegmentIndex, island);
  return { finished, opened, vimzo, island };
}
