import { signal } from '@preact/signals';
import { factsOf } from '../../base/games';
import { logAnalyticsEvent } from '../../gateway/events';
import { selectedDifficultyFor } from '../session/difficulty';
import { logRestart } from '../session/events';
import type { GameController } from '../session/GameController';
import type { Play } from '../session/play';

/** A paused game and its ways back. */
export class PauseMenu {
  readonly isOpen;

  constructor(
    private readonly play: Play,
    readonly session: GameController,
  ) {
    // Who comes back to a level finds it paused.
    this.isOpen = signal(session.isRestored);
    if (session.isRestored) session.hold('pause');
  }

  /** What events call the place where the player is. */
  get page(): string {
    const place = this.session.phase.peek();
    if (place === 'timeUp' || place === 'outOfLives') return place;
    return place === 'won' ? 'levelComplete' : 'game';
  }

  open(): void {
    if (this.isOpen.peek()) return;
    logAnalyticsEvent('click_pause', { game: this.session.game }, { page: this.page });
    this.session.hold('pause');
    this.isOpen.value = true;
  }

  /** With another difficulty than before, the level starts anew. */
  continue(): void {
    const { game, difficulty, launch } = this.session;
    if (factsOf(game).hasDifficulty && selectedDifficultyFor(game) !== difficulty) {
      this.restart();
      return;
    }
    const source = launch.source === 'onboarding' ? 'onboarding' : undefined;
    logAnalyticsEvent('click_pause_continue', { game, source }, { page: this.page });
    this.isOpen.value = false;
    this.session.release('pause');
  }

  restart(): void {
    logRestart(this.session, this.page);
    this.play.restart();
  }
}
