import { type Signal, signal } from '@preact/signals';
import type { Scope } from '../../base/scope';

export type Verdict = 'correct' | 'wrong';

const briefly = 500;

/** What the player sees and hears at once of a move, whatever the board shows. */
export class Feedback {
  /** The big mark. */
  readonly mark = signal<Verdict | undefined>(undefined);
  /** Grows with each mistake, which lights up the edges of the screen. */
  readonly flashes = signal(0);
  /** What who listens is told of the last move. */
  readonly verdict = signal<Verdict | undefined>(undefined);
  /** What else they are told, where others see it: what there is to remember, or how far a line has got. */
  readonly words = signal<string | undefined>(undefined);

  private readonly ends = new Map<unknown, () => void>();

  constructor(private readonly scope: Scope) {}

  showMark(mark: Verdict): void {
    this.show(this.mark, mark);
  }

  say(verdict: Verdict): void {
    this.show(this.verdict, verdict);
  }

  tell(words: string): void {
    this.show(this.words, words);
  }

  flash(): void {
    this.flashes.value++;
  }

  /** Soon taken back, so that two of a kind are both noticed. */
  private show<Value>(place: Signal<Value | undefined>, value: Value): void {
    this.ends.get(place)?.();
    place.value = value;
    const end = this.scope.after(briefly, () => {
      place.value = undefined;
    });
    this.ends.set(place, end);
  }
}
