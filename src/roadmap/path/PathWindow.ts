import { type Signal, signal } from '@preact/signals';
import { createContext, type RefObject } from 'preact';
import { useContext } from 'preact/hooks';
import { wantsLessMotion } from '../../ui/art/motion/lessMotion';
import { type Zone, zoneOf } from '../../ui/zone';
import type { Land } from '../model/places';

/** The path as far as it can be seen: what comes into view, and what brings it there. */
export class PathWindow {
  /** Where Vimzo stands from here. */
  readonly side = signal<'in' | 'above' | 'below'>('in');
  /** What lies in the middle. */
  readonly land: Signal<Land>;
  readonly zones: Readonly<Record<'near' | 'open' | 'middle', Zone>>;
  private readonly changes: (() => void)[] = [];

  constructor(
    private readonly scroller: RefObject<HTMLElement>,
    land: Land,
  ) {
    this.land = signal(land);
    this.zones = {
      // Further than a fast finger gets in a moment.
      near: zoneOf(scroller, { rootMargin: '1200px 0px' }),
      // What nothing covers.
      open: zoneOf(scroller, { rootMargin: '-15% 0px 0px' }),
      // A line a little above the middle.
      middle: zoneOf(scroller, { rootMargin: '-40% 0px -60%' }),
    };
  }

  /** For what isn't in view yet: one change a frame, so that a fast finger never waits for several. */
  changeInTurn(change: () => void): void {
    if (this.changes.push(change) > 1) return;
    const next = () => {
      this.changes[0]!();
      this.changes.shift();
      if (this.changes.length > 0) requestAnimationFrame(next);
    };
    requestAnimationFrame(next);
  }

  jumpTo(target: Element | null, block: ScrollLogicalPosition = 'center'): void {
    target?.scrollIntoView({ block, behavior: 'instant' });
  }

  /** Moves there gently. From far away it begins nearby, on land that is built in time. */
  glideTo(target: Element): void {
    const behavior = wantsLessMotion() ? 'instant' : 'smooth';
    const { top, height } = this.scroller.current!.getBoundingClientRect();
    const way = target.getBoundingClientRect().top - top - height / 2;
    const nearby = 1.5 * height * Math.sign(way);
    if (Math.abs(way) > Math.abs(nearby)) {
      this.scroller.current!.scrollBy({ top: way - nearby, behavior: 'instant' });
    }
    target.scrollIntoView({ block: 'center', behavior });
  }

  /** With the arrow keys from stop to stop. One of them alone is on the way of the tab key. */
  moveFocus(key: string): boolean {
    const step = { ArrowUp: -1, ArrowDown: 1 }[key];
    const stops = [...this.scroller.current!.querySelectorAll<HTMLElement>('[data-stop]:not(:disabled)')];
    const from = stops.indexOf(document.activeElement as HTMLElement);
    const next = step && from >= 0 && stops[from + step];
    if (next) next.focus();
    return Boolean(next);
  }
}

const context = createContext<PathWindow | undefined>(undefined);
export const PathWindowProvider = context.Provider;
export const usePathWindow = (): PathWindow => useContext(context)!;
