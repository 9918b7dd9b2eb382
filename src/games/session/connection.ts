import type { GameId } from '../../base/games';
import type { TextKey } from '../../data/texts';
import type { EventParams } from '../../gateway/events';
import type { GameController } from './GameController';

/** What follows a finished level. */
export interface NextStep {
  /**
   * Label of the button on the result card. Without it there is no card, and `go` follows the celebration.
   */
  readonly button?: TextKey;
  /** Text of the countdown to `go`. Without it the card waits for the player. */
  readonly countdown?: TextKey;
  /** Set if another game follows. */
  readonly nextGame?: GameId;
  go(): void;
}

/** Undefined if the player dismissed the question. The game stays paused. */
export type LeaveAnswer = 'stay' | 'leave' | 'notAsked' | undefined;

/**
 * What games need from the daily plan and the path, which are in higher layers. The first three are for games
 * that were opened from home.
 */
export interface HomeConnection {
  nextStep(session: GameController): NextStep;
  askToLeave(session: GameController): Promise<LeaveAnswer>;
  /** Reactive. */
  canSkipLevel(): boolean;
  /** Whether the game is part of today's plan, and the plan isn't finished. */
  isPendingToday(game: GameId): boolean;
  /** Position on the path, for events. */
  pathParams(game: GameId): EventParams;
}

export let home: HomeConnection;

/** Called once, in `app/features.ts`, before the first game opens. */
export function connectGames(connection: HomeConnection): void {
  home = connection;
}
