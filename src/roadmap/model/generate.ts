import type { GameId } from '../../base/games';
import { createRandom, type Random } from '../../base/random';
import { type BundleType, type RoadmapBundleModel, type VimzoType, vimzoTypes } from './bundle';
import { bundleTypeForGames } from './bundleTypes';
import { isEdge, islandPlacementFor, levelPlaceOf, positionOf } from './places';

export interface Recipe {
  /** The same seed makes the same path, so that a lost bundle can be made again. */
  seed: number;
  length: number;
  segmentStart: number | undefined;
  /** Those to draw from. */
  games: readonly GameId[];
  /** For the first three bundles, as far as they go. */
  firstGames: readonly GameId[];
  /** The games of bundles that aren't left to chance. */
  settledGames: ReadonlyMap<number, readonly GameId[]>;
}

export const gamesPerBundle = 3;
/** The one-line path has one for each of its first stops on an edge, and any of them again for later ones. */
export const lineVimzos = vimzoTypes.slice(0, 14);

/** The whole path, not yet played. */
export function generateRoadmap(recipe: Recipe): RoadmapBundleModel[] {
  const random = createRandom(recipe.seed);
  const firstGames = [0, 3, 6]
    .map(from => recipe.firstGames.slice(from, from + gamesPerBundle))
    .filter(games => games.length === gamesPerBundle);
  const typeCounts: Partial<Record<BundleType, number>> = {};
  const newVimzos = [...lineVimzos];
  const bundles: RoadmapBundleModel[] = [];
  let groups: GameId[][] = [];
  let vimzoGroups: VimzoType[][] = [];

  for (let index = 0; index < recipe.length; index++) {
    const place = levelPlaceOf(index);
    const slot = place.bundleIndexWithinLevel;
    if (slot === 0) {
      groups = gameGroups(recipe.games, index === 0 ? firstGames : [], random);
      vimzoGroups = vimzoThirds(random);
    }
    const games =
      recipe.settledGames.get(index) ??
      firstGames[index] ??
      drawGames(groups[slot % groups.length] ?? [], bundles.at(-1)?.games ?? [], random);
    const type = bundleTypeForGames(games, index);
    const typeIndex = (typeCounts[type] ?? 0) + 1;
    typeCounts[type] = typeIndex;
    const position = positionOf(slot);
    bundles.push({
      id: `${type}_${typeIndex}_${index}`,
      bundleGlobalIndex: index,
      bundleIndexWithinLevel: slot,
      games,
      bundleTypeEnum: type,
      completedGames: [],
      roadmapLevelEnum: place.roadmapLevelEnum,
      bundleTypeIndex: typeIndex,
      bundlePositionEnum: position,
      vimzoTypeEnum: isEdge(position)
        ? (newVimzos.shift() ?? random.pick(vimzoGroups[slot % vimzoGroups.length]!))
        : null,
      bundleEarnedScore: null,
      testBundleType: null,
      testQuestionIndices: null,
      ...islandPlacementFor(index, recipe.segmentStart),
    });
  }
  return bundles;
}

/**
 * Bundles of a rank draw from these in turn, so that neighbours share no game. The first ones may have given games;
 * none of those stands in the group of the bundle that follows.
 */
function gameGroups(games: readonly GameId[], given: readonly (readonly GameId[])[], random: Random) {
  // Each group must fill a bundle.
  const count = Math.min(4, Math.floor(games.length / gamesPerBundle));
  const groups = Array.from({ length: count }, (): GameId[] => []);
  const follows = (group: number, game: GameId) => given[group - 1]?.includes(game);
  const roomIn = (group: number) =>
    Math.floor(games.length / count) + (group < games.length % count ? 1 : 0) - groups[group]!.length;

  const givenGames = new Set(given.flat());
  for (const game of random.shuffle([...givenGames])) {
    const open = groups.filter((_, group) => !follows(group, game));
    const emptiest = Math.min(...open.map(group => group.length));
    open.find(group => group.length === emptiest)?.push(game);
  }
  for (const game of random.shuffle(games.filter(game => !givenGames.has(game)))) {
    groups.find((_, group) => !follows(group, game) && roomIn(group) > 0)?.push(game);
  }
  return groups;
}

/** Those of the bundle before come only where the group has nothing else: it may be another rank's. */
function drawGames(group: readonly GameId[], before: readonly GameId[], random: Random): GameId[] {
  const drawn = random.shuffle(group);
  const isFresh = (game: GameId) => !before.includes(game);
  return [...drawn.filter(isFresh), ...drawn.filter(game => !isFresh(game))].slice(0, gamesPerBundle);
}

function vimzoThirds(random: Random): VimzoType[][] {
  const vimzos = random.shuffle(lineVimzos);
  return [vimzos.slice(0, 5), vimzos.slice(5, 10), vimzos.slice(10)];
}
