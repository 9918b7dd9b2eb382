import { signal } from '@preact/signals';
import type { Scope } from '../../base/scope';

const markTime = 500;

/** What the player sees at once of an answer, whatever the board shows. */
export class Feedback {
  /** The big mark. */
  readonly mark = signal<'correct' | 'wrong' | undefined>(undefined);
  /** Grows with each mistake, which lights up the edges of the screen. */
  readonly flashes = signal(0);

  private stopMark = () => {};

  constructor(private readonly scope: Scope) {}

  showMark(mark: 'correct' | 'wrong'): void {
    this.stopMark();
    this.mark.value = mark;
    this.stopMark = this.scope.after(markTime, () => {
      this.mark.value = undefined;
    });
  }

  flash(): void {
    this.flashes.value++;
  }
}
