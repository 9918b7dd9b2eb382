import { batch, signal } from '@preact/signals';
import type { LevelRules } from './rules';
import { TimeBonus } from './TimeBonus';

/** The score of a level, which never falls below 0, and what an answer is worth. */
export class Scoring {
  readonly score;
  /** For the number that pops up beside the score. */
  readonly lastChange = signal<{ id: number; delta: number } | undefined>(undefined);

  /** Set once a level is won that pays for the time left. */
  readonly timeBonus = signal<TimeBonus | undefined>(undefined);

  private changes = 0;
  /** What was earned during the demonstration. */
  private heldBack: number | undefined;
  /** How many gains, or losses, came one after the other. */
  private streak = { isGain: true, length: 0 };

  constructor(
    private readonly rules: LevelRules,
    score = 0,
  ) {
    this.score = signal(score);
  }

  add(delta: number): void {
    if (delta === 0) return;
    if (this.heldBack !== undefined) {
      this.heldBack += delta;
      return;
    }
    const isGain = delta > 0;
    this.streak = { isGain, length: isGain === this.streak.isGain ? this.streak.length + 1 : 1 };
    batch(() => {
      this.score.value = Math.max(0, this.score.peek() + delta);
      this.lastChange.value = { id: ++this.changes, delta };
    });
  }

  /** From now on changes wait for `release`. */
  holdBack(): void {
    this.heldBack = 0;
  }

  release(): void {
    const { heldBack = 0 } = this;
    this.heldBack = undefined;
    this.add(heldBack);
  }

  addTimeBonus(secondsLeft: number): void {
    const { timeLimit, pointsPerSecondLeft } = this.rules;
    const points = timeLimit === undefined ? 0 : pointsPerSecondLeft * secondsLeft;
    if (points <= 0) return;
    batch(() => {
      this.score.value += points;
      this.timeBonus.value = new TimeBonus(points, secondsLeft);
    });
  }

  clear(): void {
    this.score.value = 0;
  }

  /** Grows in some games with the answers of the same kind that came right before. */
  worthOf(isCorrect: boolean): number {
    const { points, penalty, pointsPerGain = 0, pointsPerLoss = 0 } = this.rules;
    const before = this.streak.isGain === isCorrect ? this.streak.length : 0;
    return isCorrect ? points + before * pointsPerGain : penalty + before * pointsPerLoss;
  }
}
