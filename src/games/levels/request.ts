import type { Difficulty } from '../../base/games';

/** Everything that a level is built from. Plain data: it goes to the worker and back, and equals give equals. */
export interface LevelRequest {
  /** Counted from 0. In games that follow the player, the level that the answers have led to. */
  level: number;
  /** Counted from 0; always 0 in games of one round. */
  round: number;
  difficulty: Difficulty;
  seed: number;
  /** How hard the level should be within the game, from 0 to 1. */
  fraction: number;
  /** The game's sizes and counts for this level, such as rows and columns. Their order is the game's own. */
  sizes: readonly number[];
  /** Named weights and further settings of the game's generator. */
  tuning: Readonly<Record<string, unknown>>;
  /** What the attempt has shown before, for games whose rounds must not repeat each other. */
  earlier: readonly unknown[];
  /** The tag of the language whose words a game of words uses. */
  language: string;
}

/** Builds a level without the DOM, the clock or any other source of chance than the seed. */
export type LevelBuilder<Level> = (request: LevelRequest) => Level;
