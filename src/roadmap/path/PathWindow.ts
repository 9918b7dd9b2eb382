import { type Signal, signal } from '@preact/signals';
import { createContext, type RefObject } from 'preact';
import { useContext, useLayoutEffect } from 'preact/hooks';
import { wantsLessMotion } from '../../ui/art/motion/lessMotion';
import type { Land } from '../model/places';

/** Parts of the scrolling window that something can come into, as margins around it. */
const zones = {
  /** Further than a fast finger gets in a moment. */
  near: '1200px 0px',
  /** What nothing covers. */
  open: '-15% 0px 0px',
  /** A line a little above the middle. */
  middle: '-40% 0px -60%',
};
type Zone = keyof typeof zones;
type Report = (entry: IntersectionObserverEntry) => void;

/** The path as far as it can be seen: what comes into view, and what brings it there. */
export class PathWindow {
  /** Where Vimzo stands from here. */
  readonly side = signal<'in' | 'above' | 'below'>('in');
  /** What lies in the middle. */
  readonly land: Signal<Land>;
  private readonly observers: Partial<Record<Zone, IntersectionObserver>> = {};
  private readonly reports: Readonly<Record<Zone, WeakMap<Element, Report>>> = {
    near: new WeakMap(),
    open: new WeakMap(),
    middle: new WeakMap(),
  };
  private readonly changes: (() => void)[] = [];

  constructor(
    private readonly scroller: RefObject<HTMLElement>,
    land: Land,
  ) {
    this.land = signal(land);
  }

  /** Tells when an element comes into a zone and when it leaves it. */
  watch(zone: Zone, element: Element, report: Report): () => void {
    this.reports[zone].set(element, report);
    const observer = this.observerOf(zone);
    observer.observe(element);
    return () => observer.unobserve(element);
  }

  private observerOf(zone: Zone): IntersectionObserver {
    this.observers[zone] ??= new IntersectionObserver(
      entries => {
        for (const entry of entries) {
          // Under another page the window has no size, and nothing would be near it.
          if (entry.rootBounds?.width) this.reports[zone].get(entry.target)?.(entry);
        }
      },
      { root: this.scroller.current, rootMargin: zones[zone] },
    );
    return this.observers[zone];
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

/** Follows the element that takes the ref into and out of a zone. */
export function useZone(zone: Zone, element: RefObject<Element>, report: Report): void {
  const view = usePathWindow();
  useLayoutEffect(() => view.watch(zone, element.current!, report), []);
}
