import type { GameId } from '../../base/games';
import type { WinChanges } from '../../data/wins';
import type { GameSound } from '../../ui/sound/recipes';
import type { GameController } from './GameController';

/** What an attempt tells of its course, besides its start and its win. */
export type SessionEvent =
  | { name: 'round_started' | 'round_completed' | 'round_failed' }
  /** `roundData` is what the board looked like. */
  | { name: 'game_move'; isCorrect: boolean; roundData: unknown }
  /** How far the player has come in a demonstration that leaves moves to them. */
  | { name: 'first_level_tutorial_viewed'; step: number }
  | { name: 'score_calculating' | 'score_calculated' }
  | { name: 'life_lost' | 'game_failed' | 'view_time_up' | 'view_out_of_lives' };

/** What an attempt asks of the app around it. A demonstration on the how-to-play page has services that keep nothing. */
export interface SessionServices {
  loadLevel(session: GameController, round: number): Promise<unknown>;
  playSound(game: GameId, name: GameSound, step: number): void;
  offersTutorial(session: GameController): boolean;
  /** Moves the stored level of games that follow the player's answers. */
  adapt(session: GameController, isCorrect: boolean): void;
  log(session: GameController, event: SessionEvent): void;
  /** Settles once the win is kept, and tells what it has changed. */
  recordWin(session: GameController): Promise<WinChanges | undefined>;
  reportError(error: unknown): void;
}
