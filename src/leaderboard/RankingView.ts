import { signal } from '@preact/signals';
import { createContext } from 'preact';
import { type MutableRef, useContext } from 'preact/hooks';
import type { Scope } from '../base/scope';
import { wantsLessMotion } from '../ui/art/motion/lessMotion';
import { zoneOf } from '../ui/zone';
import { logBoardEvent, ownRowOf, rowsOf } from './board';
import type { Measure } from './model/ranking';

/** How long the ways to the ends stay after the last movement. */
const holdingTime = 500;
const edge = 10;

/** A scrolling list of places: what of it is in sight, and what moves it. */
export class RankingView {
  readonly scroller: MutableRef<HTMLDivElement | null> = { current: null };
  readonly list: MutableRef<HTMLOListElement | null> = { current: null };
  readonly zones = {
    /** About to come into the window. */
    near: zoneOf(this.scroller, { rootMargin: '700px 0px' }),
    /** There as good as whole. */
    whole: zoneOf(this.scroller, { threshold: 0.9 }),
  };
  /** Whether the user's own row can be seen. */
  readonly showsOwn = signal(false);
  /** The ends that a tap leads to, while the list moves. */
  readonly farEnds = signal({ top: false, bottom: false });
  /** Whether the user has moved the list themselves. */
  isTaken = false;
  /** Whether the stars above the first places are in sight. */
  readonly isHigh = signal(true);
  private readonly waiting: (() => boolean)[] = [];
  /** Fast on its way, it passes what nobody could read. */
  private isPassing = false;
  private cancelHold = () => {};
  private stop = () => {};
  private wasMoved = false;

  constructor(
    private readonly scope: Scope,
    private readonly measure: Measure,
  ) {}

  /**
   * Draws piece by piece, one with each frame, so that the list never waits for its rows. `draw` answers whether it was
   * still wanted.
   */
  inTurn(draw: () => boolean): void {
    this.waiting.push(draw);
    if (this.waiting.length > 1) return;
    this.scope.frames(() => {
      while (!this.isPassing && this.waiting.length > 0) if (this.waiting.shift()!()) break;
      return this.waiting.length > 0;
    });
  }

  follow(): void {
    const { scrollTop, scrollHeight, clientHeight } = this.scroller.current!;
    const end = scrollHeight - clientHeight;
    this.isHigh.value = scrollTop < this.list.current!.offsetTop;
    const [top, bottom] = [scrollTop > edge, scrollTop < end - edge];
    const before = this.farEnds.peek();
    if (top !== before.top || bottom !== before.bottom) {
      this.farEnds.value = { top, bottom };
      if ((top && !before.top) || (bottom && !before.bottom)) logBoardEvent('leaderboard_buttons_viewed');
    }
    if (!this.wasMoved) logBoardEvent('leaderboard_scrolled');
    this.wasMoved = true;
    this.cancelHold();
    this.cancelHold = this.scope.after(holdingTime, () => {
      this.farEnds.value = { top: false, bottom: false };
    });
  }

  toTop(): void {
    this.glide(0);
  }

  toBottom(): void {
    this.glide(Number.POSITIVE_INFINITY);
  }

  /** Brings the user's row into the middle. The first three stand above the list. */
  toOwn(duration?: number): void {
    const { rank } = ownRowOf(this.measure);
    const { offsetTop, offsetHeight } = this.list.current!;
    const pitch = offsetHeight / (rowsOf(this.measure).length - 3);
    const middle = offsetTop + (rank - 3.5) * pitch;
    this.glide(rank <= 3 ? 0 : middle - this.scroller.current!.clientHeight / 2, duration);
  }

  /** Moves there gently, until a finger takes over. */
  private glide(target: number, duration?: number): void {
    this.halt();
    const scroller = this.scroller.current!;
    const from = scroller.scrollTop;
    const to = Math.max(0, Math.min(target, scroller.scrollHeight - scroller.clientHeight));
    const time = wantsLessMotion() ? 0 : (duration ?? Math.max(300, Math.min(Math.abs(to - from) / 2, 800)));
    let passed = 0;
    this.stop = this.scope.frames(elapsed => {
      passed += elapsed;
      const part = time > 0 ? Math.min(1, passed / time) : 1;
      const top = from + (to - from) * part * part * (3 - 2 * part);
      scroller.scrollTop = top;
      this.isPassing = Math.abs(to - top) > scroller.clientHeight;
      return part < 1;
    });
  }

  /** A finger or a wheel moves it from here on. */
  take(): void {
    this.isTaken = true;
    this.halt();
  }

  private halt(): void {
    this.stop();
    this.isPassing = false;
  }
}

const context = createContext<RankingView | undefined>(undefined);
export const RankingViewProvider = context.Provider;
export const useRankingView = (): RankingView => useContext(context)!;
