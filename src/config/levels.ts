import { type Difficulty, difficulties, type GameId, gameIds } from '../base/games';
import { asBoolean, asNumber, isRecord, oneOf, type Reader } from '../base/read';
import { setting } from './document';
import { everyGame, levelDefaults } from './levelDefaults';
import {
  type Bounds,
  defaultTimeInSeconds,
  type LevelRule,
  type LevelTimeRange,
  parseDifficultyRanges,
  parseLevelConfigByDifficulty,
  parseTimeParams,
} from './levelFormats';
import { rangeAt } from './levelRanges';
import { levelSizes } from './levelSizes';
import { asObject } from './records';

type Values = Readonly<Record<string, unknown>>;

/** How a game's difficulty grows from level to level. */
export interface DifficultyControlParams {
  growthRate: number;
  /** In levels. */
  wavelength: number;
  /** The weight of the wave, from 0 to 1. */
  amplitude: number;
  /** The difficulty follows the player's answers. */
  isAdaptive: boolean;
  /** By how many levels an answer moves it. */
  adaptiveSensitivity: number;
}

export interface GameLevelConfig {
  difficultyControlParams: DifficultyControlParams;
  /** Named weights of the game's generator. */
  difficultyWeights: Values;
  /** Further values for the generator; one of the same name goes before a weight. */
  difficultyTuning: Values;
  levelConfig: Readonly<Record<Difficulty, readonly LevelRule[]>>;
  difficultyRanges: Readonly<Record<Difficulty, Bounds>>;
  initialDifficulty: Difficulty;
  timeParams: Readonly<Record<Difficulty, readonly LevelTimeRange[]>>;
  hasTimeLimit: boolean;
  hasLifeLimit: boolean;
}

/** The fields of both, where the ones that are given go first. */
function overlay(base: Values, given: unknown): Values {
  const values = Object.entries(must(asObject, given ?? {})).filter(([, value]) => value != null);
  return { ...base, ...Object.fromEntries(values) };
}

function must<T>(read: Reader<T>, value: unknown): T {
  const result = read(value);
  if (result === undefined) throw new TypeError(`unexpected ${JSON.stringify(value)}`);
  return result;
}

function readGameLevelConfig(game: GameId, given: unknown): GameLevelConfig {
  const fields = overlay(overlay(everyGame, levelDefaults[game]), given);
  const control = overlay(
    overlay(everyGame.difficultyControlParams, levelDefaults[game].difficultyControlParams),
    isRecord(given) ? given.difficultyControlParams : undefined,
  );
  return {
    difficultyControlParams: {
      growthRate: must(asNumber, control.growthRate),
      wavelength: must(asNumber, control.wavelength),
      amplitude: must(asNumber, control.amplitude),
      isAdaptive: must(asBoolean, control.isAdaptive),
      adaptiveSensitivity: must(asNumber, control.adaptiveSensitivity),
    },
    difficultyWeights: must(asObject, fields.difficultyWeights ?? {}),
    difficultyTuning: must(asObject, fields.difficultyTuning ?? {}),
    levelConfig:
      fields.levelConfig === undefined
        ? (levelSizes[game] ?? { easy: [], medium: [], hard: [] })
        : parseLevelConfigByDifficulty(fields.levelConfig),
    difficultyRanges: parseDifficultyRanges(fields.difficultyRanges),
    initialDifficulty: must(oneOf(difficulties), fields.initialDifficulty),
    timeParams: parseTimeParams(fields.timeParams),
    hasTimeLimit: must(asBoolean, fields.hasTimeLimit),
    hasLifeLimit: must(asBoolean, fields.hasLifeLimit),
  };
}

function perGame<T>(given: unknown, read: (game: GameId, entry: unknown) => T): Readonly<Record<GameId, T>> {
  const games = must(asObject, given);
  return Object.fromEntries(gameIds.map(game => [game, read(game, games[game])])) as Record<GameId, T>;
}
const readLevels = (given: unknown) => perGame(given, readGameLevelConfig);

export const gameLevelConfig = setting('gameLevelConfig', readLevels({}), readLevels);

/** The seconds that a level allows, in games with a clock. Levels count from 0. */
export function levelTimeLimit(game: GameId, difficulty: Difficulty, level: number): number {
  const ranges = gameLevelConfig.value[game].timeParams[difficulty];
  return rangeAt(ranges, level)?.timeInSeconds ?? defaultTimeInSeconds;
}

const readLevelData = (given: unknown) =>
  perGame(given, (_, entry) => must(asObject, overlay({}, entry).data ?? {}));

/** Levels that a game shows in place of the ones it would make. */
export const gameLevelDataConfig = setting('gameLevelDataConfig', readLevelData({}), readLevelData);

const uiDefaults: Partial<Record<GameId, Values>> = {
  chasingFireflies: { wingShutterLayout: 'v1' },
  drawOneLine: { theme: 'v1', levelOrder: 'v1' },
  smoothie: { instructionLevelThreshold: 5 },
};
const readUi = (given: unknown) =>
  perGame(given, (game, entry) => must(asObject, entry ?? uiDefaults[game] ?? {}));

/** The switches of single games' screens. */
export const gameUIConfig = setting('gameUIConfig', readUi({}), readUi);
