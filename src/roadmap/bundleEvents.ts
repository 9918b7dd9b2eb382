import type { GameId } from '../base/games';
import type { EventParams } from '../platform/events';
import { type RoadmapBundleModel, segmentTypes } from './model/bundle';
import { roadmap } from './model/roadmap';
import { bundleScoreForIndex } from './model/rules';

interface Occasion {
  /** What was tapped to start a game. */
  entryPoint?: string;
  nextGame?: GameId;
  source?: string;
  withScore?: boolean;
}

/** What events tell about a bundle. */
export function bundleParams(
  bundle: RoadmapBundleModel,
  { entryPoint, nextGame, source, withScore = false }: Occasion = {},
): EventParams {
  const { bundleGlobalIndex: index, games, completedGames, segmentType: island } = bundle;
  const isGame = bundle.testBundleType === null;
  const onIslands = roadmap.islands.peek().length > 0;
  const played = nextGame ? games.indexOf(nextGame) : Math.min(2, completedGames.length);
  return {
    bundleName: bundle.testBundleType ?? bundle.bundleTypeEnum,
    ...(isGame && { bundleGames: games.join(','), entryPoint, nextGame }),
    bundleIndex: index,
    ...(!onIslands && { bundleIndexWithinLevel: bundle.bundleIndexWithinLevel }),
    levelIndex: index * 3 + played,
    ...(!onIslands && { roadmapLevel: bundle.roadmapLevelEnum }),
    source,
    ...(withScore && { bundleScore: String(bundleScoreForIndex(index)) }),
    bundleType: isGame ? 'game' : 'tests',
    ...(onIslands &&
      island && {
        islandName: island,
        islandIndex: segmentTypes.indexOf(island),
        bundleIndexWithinSegment: bundle.bundleIndexWithinSegment ?? undefined,
      }),
  };
}
