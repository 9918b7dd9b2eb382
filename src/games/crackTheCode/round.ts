import { computed, signal } from '@preact/signals';
import { levelStock } from '../kit/tools';
import type { GameController } from '../session/GameController';
import type { CodeLevel } from './level';

const restBeforeCode = 400;
/** From one drum to the next when they roll away. */
const drumBeat = 100;
const judgeTime = 650;
const missTime = 1200;
/** Vimzo climbs out of the lock. */
const releaseTime = 1000;

export type DrumLook = 'shown' | 'typed' | 'current' | 'empty' | 'right' | 'wrong';

export interface Drum {
  digit: string;
  look: DrumLook;
}

/** One lock: its code is shown, then rolls away and is typed from memory. */
export class CrackTheCodeRound {
  /** The code is shown, or is about to be: nobody types. */
  readonly isShowing = signal(true);
  readonly typed = signal('');
  readonly isSolved = computed(() => this.typed.value === this.level.number);
  readonly isMissed = computed(() => this.isFull && !this.isSolved.value);
  readonly showAgainStock;

  /** The drums that show the code, by their places. */
  private readonly shown = signal<readonly number[]>([]);

  constructor(
    private readonly session: GameController,
    readonly level: CodeLevel,
  ) {
    this.showAgainStock = levelStock(session, 'showAgain', 'showAgain');
    session.roundScope.after(restBeforeCode, () => void this.show());
  }

  private get isFull(): boolean {
    return this.typed.value.length === this.level.number.length;
  }

  drumAt(place: number): Drum {
    const { number } = this.level;
    const typed = this.typed.value;
    if (this.shown.value.includes(place)) return { digit: number[place]!, look: 'shown' };
    const digit = typed[place];
    if (digit === undefined) {
      return { digit: '', look: place === typed.length && !this.isShowing.value ? 'current' : 'empty' };
    }
    if (!this.isFull) return { digit, look: 'typed' };
    return { digit, look: digit === number[place] ? 'right' : 'wrong' };
  }

  type(digit: string): void {
    const { session, level } = this;
    if (!this.acceptsKeys) return;
    this.typed.value += digit;
    session.playSound('tap');
    if (!this.isFull) return;
    const isRight = this.isSolved.peek();
    void session.answer(isRight, {
      pause: isRight ? judgeTime : missTime,
      roundData: level,
      celebration: isRight ? this.release() : undefined,
    });
  }

  erase(): void {
    if (!this.acceptsKeys || this.typed.peek() === '') return;
    this.typed.value = this.typed.peek().slice(0, -1);
    this.session.playSound('tap');
  }

  /** Shows the digits that are still to be typed once more. The clock waits for that. */
  showAgain(): boolean {
    const { session } = this;
    if (!this.acceptsKeys) return false;
    session.isClockResting = true;
    void this.show().then(() => {
      session.isClockResting = false;
    });
    return true;
  }

  private get acceptsKeys(): boolean {
    return this.session.acceptsMoves && !this.isShowing.peek();
  }

  private async show(): Promise<void> {
    const { session, level } = this;
    const { roundScope } = session;
    const from = this.typed.peek().length;
    this.isShowing.value = true;
    this.shown.value = [...level.number].map((_, place) => place).slice(from);
    session.playSound('tap');
    await roundScope.wait(level.duration);
    while (this.shown.peek().length > 0) {
      this.shown.value = this.shown.peek().slice(0, -1);
      session.playSound('tap');
      await roundScope.wait(drumBeat);
    }
    this.isShowing.value = false;
  }

  private async release(): Promise<void> {
    const { roundScope } = this.session;
    await roundScope.wait(drumBeat);
    this.session.playSound('unlocking');
    await roundScope.wait(releaseTime);
  }
}
