import { batch, computed, type Signal, signal } from '@preact/signals';
import { type Difficulty, factsOf, type GameId } from '../../base/games';
import { newId } from '../../base/id';
import type { Scope } from '../../base/scope';
import type { GameLevelResult } from '../../data/levelStatus';
import type { WinChanges } from '../../data/wins';
import type { GameSound } from '../../ui/sound/recipes';
import type { GameDefinition } from './definition';
import { HeldScope } from './heldScope';
import type { Launch } from './launch';
import { levelResult } from './results';
import type { LevelRules } from './rules';
import type { SessionServices } from './services';
import type { LevelSnapshot, ToolUse } from './snapshot';
import { TutorialRunner } from './tutorial';

/**
 * `preparing` until the board is there, then `tutorial` or `playing`, then one of the endings. Only `outOfLives` leads
 * back to the game, by an extra life.
 */
export type SessionPhase = 'preparing' | 'tutorial' | 'playing' | 'won' | 'timeUp' | 'outOfLives' | 'left';
export type HoldReason = 'pause' | 'popup' | 'ad' | 'hidden';

export interface OpenRound {
  readonly id: number;
  readonly level: unknown;
  readonly round: unknown;
}

export interface SessionStart {
  readonly definition: GameDefinition;
  readonly launch: Launch;
  readonly levelIndex: number;
  readonly difficulty: Difficulty;
  readonly rules: LevelRules;
  readonly services: SessionServices;
  /** Closes when the game's page is left. */
  readonly pageScope: Scope;
  /** The attempt goes on where it was when the page was dropped. */
  readonly saved?: LevelSnapshot | undefined;
}

export interface AnswerOptions {
  /** Milliseconds to look at the answered board. */
  pause?: number;
  /** What the event of the move tells of the board. */
  roundData?: unknown;
  /** Stands in for the mark and the pause after a wrong answer, such as a card with the right one. */
  review?: () => Promise<unknown>;
  /** After a wrong answer the round comes with a new board instead of the same. */
  renews?: boolean;
  /** The moves that made the answer have been counted, scored and heard already. */
  isCounted?: boolean;
  /** Played on the board after the last round, before the result is shown. */
  celebration?: Promise<unknown>;
}

/** How long the board fades, then rests, before the result or the failure is shown. */
const endFade = 300;
const endRest = 300;
const statusTime = 500;
const storePatience = 2000;
/** After a demonstration the player gets the board and the clock. */
const handOver = 300;

/** One attempt at one level: its score, clock, lives and rounds, from the first look at the board to its ending. */
export class GameController {
  readonly game: GameId;
  readonly levelId: string;
  readonly isRestored: boolean;
  readonly levelIndex: number;
  readonly difficulty: Difficulty;
  readonly rules: LevelRules;
  readonly launch: Launch;
  readonly definition: GameDefinition;
  /** Its time stands still while the game is held, and so does a round's. */
  readonly scope: Scope;
  readonly tutorial = new TutorialRunner();

  readonly phase = signal<SessionPhase>('preparing');
  readonly holds = signal<ReadonlySet<HoldReason>>(new Set());
  readonly isHeld = computed(() => this.holds.value.size > 0);

  readonly score = signal(0);
  /** The last change of the score, for the number that pops up beside it. */
  readonly lastScoreChange = signal<{ id: number; delta: number } | undefined>(undefined);
  readonly secondsLeft = signal(0);
  readonly lives = signal(0);
  readonly mistakeCount = signal(0);
  readonly roundIndex = signal(0);
  readonly openRound = signal<OpenRound | undefined>(undefined);
  /** A level that could not be had. */
  readonly hasFailedToLoad = signal(false);
  /** The big mark that an answer gets. */
  readonly status = signal<'correct' | 'wrong' | undefined>(undefined);
  /** Grows with each mistake, which lights up the edges of the screen. */
  readonly flashes = signal(0);
  readonly isLevelEnding = signal(false);
  /** The ending has been played out: time for the result or the failure. */
  readonly isEndShown = signal(false);
  readonly extraLifeGranted = signal(false);
  /** By the names of the tools, once they were used. */
  readonly tools = signal<Readonly<Record<string, ToolUse>>>({});

  /** What the win has changed outside the game, once it is kept. */
  winChanges: WinChanges | undefined;
  /** Set while the player gets help that takes time, such as a second look. */
  isClockResting = false;
  wasSkipped = false;
  elapsedSeconds = 0;
  correctCount = 0;
  wrongCount = 0;
  result: GameLevelResult = {};

  private readonly services: SessionServices;
  private saved: LevelSnapshot | undefined;
  private roundState: Signal<unknown> | undefined;
  private roundLife: Scope;
  private isJudging = false;
  private wantedRound = 0;
  private heldScore = 0;
  private changes = 0;
  /** How many gains, or losses, came one after the other. */
  private streak = { isGain: true, length: 0 };
  private stopStatus = () => {};

  constructor(start: SessionStart) {
    this.definition = start.definition;
    this.game = start.definition.game;
    this.launch = start.launch;
    this.levelIndex = start.levelIndex;
    this.difficulty = start.difficulty;
    this.rules = start.rules;
    this.services = start.services;
    this.scope = new HeldScope(start.pageScope, this.isHeld);
    this.roundLife = this.scope.child();
    this.secondsLeft.value = start.rules.timeLimit ?? 0;
    this.lives.value = start.rules.lives ?? 0;
    this.levelId = start.saved?.levelId ?? newId();
    this.isRestored = start.saved !== undefined;
    if (start.saved) this.restore(start.saved);
    this.scope.add(() => {
      this.phase.value = 'left';
    });
  }

  /** Lives as long as the round on the board. */
  get roundScope(): Scope {
    return this.roundLife;
  }

  get totalRounds(): number {
    return factsOf(this.game).rounds;
  }

  /** Whether a move counts now. Games ask before each one. */
  get acceptsMoves(): boolean {
    return this.isOpen && !this.isJudging && !this.isHeld.peek();
  }

  private get isOpen(): boolean {
    return this.phase.peek() === 'playing' || this.phase.peek() === 'tutorial';
  }

  // ---- Beginning

  /** Gets the first round onto the board. The level begins with `begin`. */
  async prepare(): Promise<void> {
    if (this.saved) this.showRound(this.saved.level);
    else await this.startRound(0);
  }

  /** Gives the board to the player, after the demonstration where the level has one. */
  begin(): void {
    const round = this.openRound.peek();
    if (this.phase.peek() !== 'preparing' || !round) return;
    this.services.log(this, 'round_started');
    const script = this.services.offersTutorial(this) ? this.definition.tutorial : undefined;
    if (!script || this.isRestored) {
      this.startPlaying();
      return;
    }
    this.phase.value = 'tutorial';
    void this.tutorial
      .run(script(round.round), this.scope)
      .finally(() => this.scope.after(handOver, () => this.startPlaying()));
  }

  private startPlaying(): void {
    if (this.phase.peek() !== 'preparing' && this.phase.peek() !== 'tutorial') return;
    this.phase.value = 'playing';
    if (this.heldScore) this.addScore(this.heldScore);
    this.heldScore = 0;
    this.scope.every(1000, () => this.countSecond());
  }

  private countSecond(): void {
    if (this.phase.peek() !== 'playing' || this.hasFailedToLoad.peek() || this.isClockResting) return;
    this.elapsedSeconds++;
    if (this.rules.timeLimit === undefined) return;
    this.secondsLeft.value--;
    if (this.secondsLeft.peek() < 1) this.endByTime();
  }

  // ---- Holding: the clock stands still and moves don't count while a reason to hold is there

  hold(reason: HoldReason): void {
    this.holds.value = new Set([...this.holds.peek(), reason]);
  }

  release(reason: HoldReason): void {
    this.holds.value = new Set([...this.holds.peek()].filter(held => held !== reason));
  }

  // ---- What survives a reload

  /**
   * The state of a round, as plain data: all that the player would miss after a reload. A round asks for it once, while
   * it is made, and gets back what was saved, or else `start`.
   */
  keep<State>(start: State): Signal<State> {
    const state = signal((this.saved?.state as State | undefined) ?? start);
    this.saved = undefined;
    this.roundState = state as Signal<unknown>;
    return state;
  }

  /** Follows like a signal, but for the clock. */
  get snapshot(): LevelSnapshot {
    return {
      levelId: this.levelId,
      level: this.openRound.value?.level,
      state: this.roundState?.value,
      tools: this.tools.value,
      score: this.score.value,
      lives: this.lives.value,
      mistakeCount: this.mistakeCount.value,
      hasExtraLife: this.extraLifeGranted.value,
      secondsLeft: this.secondsLeft.peek(),
      elapsedSeconds: this.elapsedSeconds,
      correctCount: this.correctCount,
      wrongCount: this.wrongCount,
    };
  }

  private restore(saved: LevelSnapshot): void {
    this.saved = saved;
    this.tools.value = saved.tools;
    this.score.value = saved.score;
    this.lives.value = saved.lives;
    this.mistakeCount.value = saved.mistakeCount;
    this.extraLifeGranted.value = saved.hasExtraLife;
    this.secondsLeft.value = saved.secondsLeft;
    this.elapsedSeconds = saved.elapsedSeconds;
    this.correctCount = saved.correctCount;
    this.wrongCount = saved.wrongCount;
  }

  // ---- Score and feedback

  /** Changes the score, which never falls below 0. During the demonstration the change waits for its end. */
  addScore(delta: number): void {
    if (delta === 0) return;
    if (this.phase.peek() === 'tutorial') {
      this.heldScore += delta;
      return;
    }
    const isGain = delta > 0;
    this.streak = { isGain, length: isGain === this.streak.isGain ? this.streak.length + 1 : 1 };
    batch(() => {
      this.score.value = Math.max(0, this.score.peek() + delta);
      this.lastScoreChange.value = { id: ++this.changes, delta };
    });
  }

  /** What an answer changes the score by: in some games the more, the more of its kind came before it. */
  worthOf(isCorrect: boolean): number {
    const { points, penalty, pointsPerGain = 0, pointsPerLoss = 0 } = this.rules;
    const before = this.streak.isGain === isCorrect ? this.streak.length : 0;
    return isCorrect ? points + before * pointsPerGain : penalty + before * pointsPerLoss;
  }

  /** `step` raises it on the common scale. */
  playSound(name: GameSound, step = 0): void {
    if (!this.isHeld.peek() && !this.scope.isClosed) this.services.playSound(this.game, name, step);
  }

  showStatus(status: 'correct' | 'wrong'): void {
    if (this.definition.showsVerdict) return;
    if (status === 'correct' && this.phase.peek() === 'tutorial') return;
    this.stopStatus();
    this.status.value = status;
    this.stopStatus = this.scope.after(statusTime, () => {
      this.status.value = undefined;
    });
  }

  /** For mistakes that don't count as wrong answers. */
  flashMistake(): void {
    this.flashes.value++;
  }

  /** Counts a right move without ending anything. With `roundData` the move is also noted as an event. */
  countCorrect(roundData?: unknown): void {
    this.correctCount++;
    this.noteMove(true, roundData);
  }

  countWrong(roundData?: unknown): void {
    this.wrongCount++;
    this.flashMistake();
    this.noteMove(false, roundData);
  }

  private noteMove(isCorrect: boolean, roundData: unknown): void {
    this.services.adapt(this, isCorrect);
    if (roundData !== undefined) this.services.log(this, 'game_move', { isCorrect, roundData });
  }

  // ---- Rounds

  /**
   * The answer that ends a round, in the games of rounds: feedback, points, a pause to look at the board, then the next
   * round or the end of the level. After a wrong answer the round comes again. Other moves are locked meanwhile.
   */
  async answer(isCorrect: boolean, options: AnswerOptions = {}): Promise<void> {
    if (!this.acceptsMoves) return;
    this.isJudging = true;
    const review = isCorrect ? undefined : options.review;
    if (!options.isCounted) this.judge(isCorrect, options.roundData, review === undefined);
    this.services.log(this, isCorrect ? 'round_completed' : 'round_failed');
    if (isCorrect && this.roundIndex.peek() + 1 === this.totalRounds) {
      this.complete({}, options.celebration);
      return;
    }
    await (review ? this.scope.hold(review()) : this.scope.wait(options.pause ?? 600));
    if (!this.isOpen) return;
    if (isCorrect) await this.startRound(this.roundIndex.peek() + 1);
    else if (options.renews) await this.startRound(this.roundIndex.peek());
    else this.showRound(this.openRound.peek()!.level);
    this.isJudging = false;
    this.services.log(this, 'round_started');
  }

  private judge(isCorrect: boolean, roundData: unknown, getsMark: boolean): void {
    if (getsMark) this.showStatus(isCorrect ? 'correct' : 'wrong');
    this.playSound(isCorrect ? 'correct' : 'wrong');
    this.addScore(this.worthOf(isCorrect));
    if (isCorrect) this.countCorrect(roundData);
    else this.countWrong(roundData);
  }

  /** For the player who tries again after a round that could not be had. */
  async retryLoading(): Promise<void> {
    if (this.hasFailedToLoad.peek()) await this.startRound(this.wantedRound);
  }

  private async startRound(index: number): Promise<void> {
    this.hasFailedToLoad.value = false;
    this.wantedRound = index;
    try {
      const level = await this.scope.hold(this.services.loadLevel(this, index));
      this.roundIndex.value = index;
      this.showRound(level);
    } catch (error) {
      this.services.reportError(error);
      this.hasFailedToLoad.value = true;
    }
  }

  private showRound(level: unknown): void {
    this.roundLife.close();
    this.roundLife = this.scope.child();
    const round = this.definition.createRound(this, level);
    this.openRound.value = { id: (this.openRound.peek()?.id ?? 0) + 1, level, round };
  }

  // ---- Endings: the first one wins

  /** The level is solved. `celebration` is the game's own, played on the board before the result is shown. */
  complete(details: GameLevelResult = {}, celebration?: Promise<unknown>): void {
    if (!this.end('won')) return;
    if (this.heldScore) this.score.value = Math.max(0, this.heldScore);
    if (this.rules.timeLimit !== undefined)
      this.score.value += this.rules.pointsPerSecondLeft * this.secondsLeft.peek();
    this.result = levelResult(this, details);
    void this.showEnd(Promise.all([celebration, this.keepWin()]));
  }

  private endByTime(): void {
    if (this.definition.winsByTime && this.score.peek() > 0) {
      this.complete({ time: this.rules.timeLimit });
      return;
    }
    if (!this.end('timeUp')) return;
    // Nothing more happens on the board, such as lights that were being shown.
    this.roundLife.close();
    this.services.log(this, 'game_failed');
    void this.showEnd().then(() => this.services.log(this, 'view_time_up'));
  }

  /** Takes a life, in games that have them. Without one left the level ends, once `lastLook` is over. */
  loseLife(lastLook?: Promise<unknown>): void {
    if (this.rules.lives === undefined || !this.isOpen) return;
    this.lives.value--;
    this.services.log(this, 'life_lost');
    if (this.lives.peek() < 1) this.endByLives(lastLook);
  }

  /** For games that count their mistakes themselves. `lastLook` lets the player see the last one. */
  endByLives(lastLook?: Promise<unknown>): void {
    if (!this.end('outOfLives')) return;
    this.services.log(this, 'game_failed');
    void this.showEnd(lastLook).then(() => this.services.log(this, 'view_out_of_lives'));
  }

  /** Back to the board after `outOfLives`. */
  grantExtraLife(): void {
    if (this.phase.peek() !== 'outOfLives') return;
    batch(() => {
      this.lives.value = this.definition.livesOfExtraLife ?? 1;
      this.mistakeCount.value = 0;
      this.extraLifeGranted.value = true;
      this.isLevelEnding.value = false;
      this.isEndShown.value = false;
      this.phase.value = 'playing';
    });
  }

  /** The level counts as passed with a score of 0. Settles once that is kept. */
  async skip(): Promise<void> {
    if (!this.end('won')) return;
    this.roundLife.close();
    this.tutorial.skip();
    this.score.value = 0;
    this.elapsedSeconds = 0;
    this.roundIndex.value = this.totalRounds - 1;
    this.wasSkipped = true;
    this.result = levelResult(this, { time: 0 });
    return this.keepWin();
  }

  /** A result is shown once its level is kept. A database that doesn't answer holds it up only for a while. */
  private async keepWin(): Promise<void> {
    const isKept = this.services.recordWin(this).then(changes => {
      this.winChanges = changes;
    });
    await Promise.race([isKept, this.scope.wait(storePatience)]);
  }

  /** For a skipped level, which otherwise goes on without one. */
  showResult(): void {
    void this.showEnd();
  }

  /** Ends the attempt without an ending, such as for a restart. */
  close(): void {
    this.scope.close();
  }

  private end(phase: 'won' | 'timeUp' | 'outOfLives'): boolean {
    if (!this.isOpen) return false;
    this.phase.value = phase;
    return true;
  }

  private async showEnd(celebration?: Promise<unknown>): Promise<void> {
    if (celebration) await this.scope.hold(celebration);
    this.isLevelEnding.value = true;
    await this.scope.wait(endFade + endRest);
    this.isEndShown.value = true;
  }
}
