import { signal } from '@preact/signals';
import { reviewAnswer } from '../kit/reviewAnswer';
import type { RoundSession } from '../session/RoundSession';
import type { Statement } from './level';

/** The time to see what was mended on the board. */
const mendTime = 900;
/** Where there was nothing to mend. */
const tickTime = 500;

/** One sum on the board: is it right? */
export class MathClassRound {
  /** What the player has said of it. */
  readonly verdict = signal<boolean | undefined>(undefined);

  constructor(
    private readonly session: RoundSession,
    readonly statement: Statement,
  ) {
    session.roundScope.after(0, () => session.playSound('chalk'));
  }

  /** Whether the player was right, once there is an answer. */
  get isSpotted(): boolean | undefined {
    return this.verdict.value === undefined ? undefined : this.verdict.value === this.statement.isCorrect;
  }

  /** How many stars are earned, and how many there are. */
  get stars(): readonly [number, number] {
    const { roundIndex, totalRounds } = this.session;
    return [roundIndex.value + (this.isSpotted ? 1 : 0), totalRounds];
  }

  answer(verdict: boolean): void {
    const { session, statement } = this;
    if (!session.acceptsMoves || this.verdict.peek() !== undefined) return;
    this.verdict.value = verdict;
    const look = session.roundScope.wait(statement.isCorrect ? tickTime : mendTime);
    void session.answer(verdict === statement.isCorrect, {
      pause: statement.isCorrect ? tickTime : mendTime,
      renews: true,
      roundData: statement,
      celebration: look,
      review: () => look.then(() => this.review()),
    });
  }

  private review(): Promise<unknown> {
    const { question, isCorrect, correctAnswer } = this.statement;
    return reviewAnswer({ question, ...(!isCorrect && { correct: correctAnswer }), name: 'mathClassWrong' });
  }
}
