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
  const turns = new GameTurns(recipe.games, random);
  const firstGames = [0, 3, 6]
    .map(from => recipe.firstGames.slice(from, from + gamesPerBundle))
    .filter(games => games.length === gamesPerBundle);
  const typeCounts: Partial<Record<BundleType, number>> = {};
  const newVimzos = [...lineVimzos];
  const bundles: RoadmapBundleModel[] = [];
  let vimzoGroups: VimzoType[][] = [];

  for (let index = 0; index < recipe.length; index++) {
    const place = levelPlaceOf(index);
    const slot = place.bundleIndexWithinLevel;
    if (slot === 0) vimzoGroups = vimzoThirds(random);
    const games = turns.take(recipe.settledGames.get(index) ?? firstGames[index]);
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

/** Lets every game have its turn before one comes again, and then rest for half a round at least. */
class GameTurns {
  /** Those whose turn is still to come in this round. */
  private left: readonly GameId[];
  private resting: readonly GameId[] = [];

  constructor(
    private readonly games: readonly GameId[],
    private readonly random: Random,
  ) {
    this.left = games;
  }

  /** The games of the next bundle. Given ones have had their turn with it. */
  take(given?: readonly GameId[]): readonly GameId[] {
    const taken = given ?? this.draw();
    const restingBundles = Math.floor(this.games.length / gamesPerBundle / 2);
    this.left = this.left.filter(game => !taken.includes(game));
    this.resting = [...taken, ...this.resting].slice(0, restingBundles * gamesPerBundle);
    return taken;
  }

  private draw(): GameId[] {
    let last: readonly GameId[] = [];
    if (this.left.length < gamesPerBundle) {
      // The bundle holds the end of a round and the beginning of the next one.
      last = this.left;
      this.left = this.games.filter(game => !last.includes(game));
    }
    const isResting = (game: GameId) => Number(this.resting.includes(game));
    const next = this.random.shuffle(this.left).sort((a, b) => isResting(a) - isResting(b));
    return [...last, ...next].slice(0, gamesPerBundle);
  }
}

function vimzoThirds(random: Random): VimzoType[][] {
  const vimzos = random.shuffle(lineVimzos);
  return [vimzos.slice(0, 5), vimzos.slice(5, 10), vimzos.slice(10)];
}
