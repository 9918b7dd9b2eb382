import { type Difficulty, type GameId, gameIds } from '../base/games';
import { asBoolean, isRecord } from '../base/read';
import { setting } from './document';
import { type NavbarTab, navbarTabs, type TestType, testTypes } from './names';
import { asInteger, nameOf, over, record, someOf } from './records';
import { type GameScoreParams, noScores, readGameScore } from './scoreReaders';

export interface BundleExtraScores {
  bundleBaseScore: number;
  incrementScore: number;
  incrementPeriod: number;
}

export interface ScoreParams {
  gameScores: Readonly<Partial<Record<GameId, GameScoreParams>>>;
  bundleExtraScores: BundleExtraScores;
  /** What the roadmap shows for a test. */
  testScores: { modalScores: Readonly<Record<TestType, number>> };
  /** A level's points grow by ranges of levels and not with each level. */
  hasScoreImprovements: boolean;
  /** The tab that the score of a level's result opens. */
  scoreButtonTargetTab: NavbarTab | null;
}

type Triple = readonly [easy: number, medium: number, hard: number];

const perDifficulty = ([easy, medium, hard]: Triple): Record<Difficulty, number> => ({ easy, medium, hard });

/** Points for a level and for a mistake, what they grow by with each level, and how many levels there are. */
function byDifficulty(base: Triple, mistake: Triple | null, growth: Triple, levels = 0): GameScoreParams {
  const range = (scoreIncrement: number) =>
    levels > 0 ? [{ startLevel: 0, endLevel: levels, scoreIncrement }] : [];
  return {
    ...noScores,
    basePositiveScores: perDifficulty(base),
    baseNegativeScores: mistake ? perDifficulty(mistake) : {},
    levelIncrementScores: perDifficulty(growth),
    scoreIncrementThresholds: { easy: range(growth[0]), medium: range(growth[1]), hard: range(growth[2]) },
  };
}

function plain(base: number, mistake: number, growth: number, levels: number): GameScoreParams {
  return {
    ...noScores,
    nonDiffBaseScore: base,
    nonDiffNegativeBaseScore: mistake,
    nonDiffLevelIncrementScore: growth,
    nonDiffScoreIncrementThresholds: [{ startLevel: 0, endLevel: levels, scoreIncrement: growth }],
  };
}

const gameScores: Record<GameId, GameScoreParams> = {
  hiddenOwls: byDifficulty([2, 3, 4], [-1, -2, -3], [1, 2, 3], 1325),
  smoothie: byDifficulty([4, 6, 8], null, [1, 2, 3], 1369),
  mathClass: byDifficulty([9, 14, 20], [-5, -7, -10], [1, 2, 3], 1345),
  basicMath: byDifficulty([9, 14, 20], [-5, -7, -10], [1, 2, 3], 1332),
  laundryService: plain(2, -2, 0, 78),
  trueDetective: byDifficulty([8, 12, 16], [-4, -6, -8], [1, 2, 3], 1395),
  missingNumber: byDifficulty([8, 12, 17], [-4, -6, -9], [1, 2, 3], 1322),
  numberMining: byDifficulty([1, 2, 3], [-1, -2, -3], [1, 2, 3], 1315),
  arrows: plain(2, -2, 0, 101),
  matchThePair: byDifficulty([7, 10, 15], [-4, -6, -8], [1, 2, 3], 1313),
  roboticFlows: byDifficulty([5, 7, 9], null, [1, 2, 3], 1372),
  drawOneLine: plain(90, 0, 14, 315),
  oddOneOut: byDifficulty([8, 12, 16], null, [1, 2, 3], 1313),
  towersOfHanoi: byDifficulty([14, 20, 28], null, [2, 3, 4], 1386),
  crackTheCode: byDifficulty([11, 16, 24], [-6, -9, -13], [1, 2, 3], 1327),
  chasingFireflies: byDifficulty([9, 14, 22], [-5, -9, -13], [1, 2, 3], 1365),
  cerealShuffle: byDifficulty([8, 12, 16], [-4, -6, -8], [1, 2, 3], 1331),
  shellCollector: byDifficulty([7, 11, 15], [-4, -6, -8], [1, 2, 3], 1362),
  zooQuest: plain(100, 0, 18, 1391),
  connectBalls: byDifficulty([5, 7, 9], null, [1, 2, 3], 1341),
  crosswords: {
    ...byDifficulty([10, 12, 15], null, [2, 2, 2], 1000),
    nonDiffBaseScore: 10,
    nonDiffLevelIncrementScore: 2,
    bonusScore: 10,
  },
  wordPuzzle: byDifficulty([6, 9, 13], null, [1, 2, 3], 1000),
  nonogram: plain(110, 0, 18, 190),
  colorBlock: byDifficulty([4, 6, 8], null, [1, 2, 3], 1000),
  arrowAway: {
    ...byDifficulty([60, 80, 100], null, [10, 13, 15], 459),
    nonDiffBaseScore: 60,
    nonDiffScoreIncrementThresholds: [{ startLevel: 0, endLevel: 459, scoreIncrement: 10 }],
  },
  sudoku: byDifficulty([70, 90, 110], null, [8, 10, 12]),
  vimzodoku: byDifficulty([70, 90, 110], null, [8, 10, 12]),
  wordBubbleSort: {
    ...byDifficulty([40, 40, 40], null, [4, 4, 4]),
    nonDiffBaseScore: 40,
    nonDiffLevelIncrementScore: 4,
  },
};

export const scoreParams = setting<ScoreParams>(
  'scoreParams',
  {
    gameScores,
    bundleExtraScores: { bundleBaseScore: 45, incrementScore: 22, incrementPeriod: 1 },
    testScores: {
      modalScores: Object.fromEntries(testTypes.map(test => [test, 80])) as Record<TestType, number>,
    },
    hasScoreImprovements: false,
    scoreButtonTargetTab: 'progress',
  },
  record<ScoreParams>(
    {
      gameScores: value => {
        if (!isRecord(value)) return undefined;
        const games = Object.entries(value).filter(([, scores]) => isRecord(scores));
        return someOf(gameIds, readGameScore)(Object.fromEntries(games));
      },
      bundleExtraScores: over(
        { bundleBaseScore: 0, incrementScore: 0, incrementPeriod: 0 },
        record<BundleExtraScores>({
          bundleBaseScore: asInteger,
          incrementScore: asInteger,
          incrementPeriod: asInteger,
        }),
      ),
      testScores: record<ScoreParams['testScores']>({
        modalScores: value => {
          if (!isRecord(value)) return undefined;
          const scores = testTypes.map(test => [test, asInteger(value[test] ?? value.default)] as const);
          if (scores.some(([, score]) => score === undefined)) return undefined;
          return Object.fromEntries(scores) as Record<TestType, number>;
        },
      }),
      hasScoreImprovements: asBoolean,
      scoreButtonTargetTab: nameOf(navbarTabs, null),
    },
    { hasScoreImprovements: false },
  ),
);

/** A game's scoring; all zero for a game that the configuration leaves out. */
export const scoresOf = (game: GameId): GameScoreParams => scoreParams.value.gameScores[game] ?? noScores;
