import { type GameId, isRoundGame } from '../../base/games';

const gamesWithoutDifficulty: readonly GameId[] = [
  'drawOneLine',
  'nonogram',
  'arrows',
  'laundryService',
  'arrowAway',
  'crosswords',
  'wordBubbleSort',
];

export const roundsPerLevel = (game: GameId): number => (isRoundGame(game) ? 5 : 1);
export const gameHasDifficulty = (game: GameId): boolean => !gamesWithoutDifficulty.includes(game);

/** What the configuration makes of one level: read once at its start. */
export interface LevelRules {
  /** Seconds allowed. Without it the clock only counts what was played. */
  readonly timeLimit?: number;
  /** Without it mistakes cost no lives. */
  readonly lives?: number;
  /** For a right answer or a solved level. */
  readonly points: number;
  /** Added for a wrong answer: zero or less. */
  readonly penalty: number;
  readonly pointsPerSecondLeft: number;
}
