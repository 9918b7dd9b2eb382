import { asDay, type Day, dayOf } from '../base/clock';
import { type GameId, gameIds } from '../base/games';
import { asCount, asNumber, asText, isRecord, listOf, mapOf, type Reader } from '../base/read';
import { factsOf } from '../games/facts';
import { stored } from './store';

/** What a finished level tells of itself. Each game fills in what it has. */
export interface GameLevelResult {
  accuracy?: string;
  comparisonScore?: number;
  roundsCompleted?: string;
  score?: number;
  time?: number;
  moves?: number;
  scoreV2?: number;
}

export interface LevelStatus {
  /** Counted from 0. */
  level: number;
  /** Milliseconds since the epoch. */
  date: number;
  /** The calendar day where the player was, whatever the time zone says later. */
  day: Day;
  results?: GameLevelResult;
}

const readResult: Reader<GameLevelResult> = value => {
  if (!isRecord(value)) return undefined;
  const result: GameLevelResult = {
    accuracy: asText(value.accuracy),
    comparisonScore: asNumber(value.comparisonScore),
    roundsCompleted: asText(value.roundsCompleted),
    score: asNumber(value.score),
    time: asNumber(value.time),
    moves: asNumber(value.moves),
    scoreV2: asNumber(value.scoreV2),
  };
  return Object.fromEntries(Object.entries(result).filter(([, entry]) => entry !== undefined));
};

const readLevelStatus: Reader<LevelStatus> = value => {
  if (!isRecord(value)) return undefined;
  const date = asNumber(value.date) ?? 0;
  const day = asDay(value.day) ?? dayOf(date);
  return { level: asCount(value.level) ?? 0, date, day, results: readResult(value.results) };
};

export const readLevels = mapOf(gameIds, listOf(readLevelStatus));

/** The finished levels of every game, in the order of finishing. */
export const levelStatus = stored(
  'userInfoBox',
  'levelStatus',
  {} as Partial<Record<GameId, LevelStatus[]>>,
  readLevels,
);

export function playedLevelsOfGame(game: GameId): readonly LevelStatus[] {
  return levelStatus.value[game] ?? [];
}

/** How many levels of a game are done. After the last one, that one comes again and counts no more. */
export const levelsDone = (game: GameId): number =>
  Math.min(playedLevelsOfGame(game).length, factsOf(game).levels);
