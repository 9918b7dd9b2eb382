import { signal } from '@preact/signals';
import { logAnalyticsEvent } from '../../gateway/events';
import { selectedDifficultyFor } from '../session/difficulty';
import { logRestart, pageOf } from '../session/events';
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

  open(): void {
    if (this.isOpen.peek()) return;
    logAnalyticsEvent('click_pause', { game: this.session.game }, { page: pageOf(this.session) });
    this.session.hold('pause');
    this.isOpen.value = true;
  }

  /** With another difficulty than before, the level starts anew. */
  continue(): void {
    const { game, difficulty, launch } = this.session;
    if (selectedDifficultyFor(game) !== difficulty) {
      this.restart();
      return;
    }
    const source = launch.source === 'onboarding' ? 'onboarding' : undefined;
    logAnalyticsEvent('click_pause_continue', { game, source }, { page: pageOf(this.session) });
    this.isOpen.value = false;
    this.session.release('pause');
  }

  restart(): void {
    logRestart(this.session);
    this.play.restart();
  }
}
