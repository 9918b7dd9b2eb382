import type { RefObject } from 'preact';
import { useLayoutEffect } from 'preact/hooks';

type Report = (entry: IntersectionObserverEntry) => void;

/** Tells when an element comes into the zone and when it leaves it, until it is called off. */
export type Zone = (element: Element, report: Report) => () => void;

/** A part of a scrolling window that its content can come into. */
export function zoneOf(scroller: RefObject<Element>, bounds: IntersectionObserverInit): Zone {
  const reports = new WeakMap<Element, Report>();
  /** What was in the zone when another page or tab came over the window. */
  const covered = new Set<Element>();
  let observer: IntersectionObserver | undefined;
  const report = (entries: readonly IntersectionObserverEntry[]) => {
    for (const entry of entries) {
      // The window has no size then, and nothing would be near it.
      if (entry.rootBounds?.width) reports.get(entry.target)?.(entry);
      else covered.add(entry.target);
    }
  };
  const open = () => {
    const opened = new IntersectionObserver(report, { root: scroller.current, ...bounds });
    const comeback = new IntersectionObserver(entries => {
      if (!entries.at(-1)!.isIntersecting) return;
      // To the observer they had left the zone already. It wouldn't tell of those that really have meanwhile.
      for (const element of covered) {
        opened.unobserve(element);
        opened.observe(element);
      }
      covered.clear();
    });
    comeback.observe(scroller.current!);
    return opened;
  };
  return (element, own) => {
    observer ??= open();
    reports.set(element, own);
    observer.observe(element);
    return () => {
      covered.delete(element);
      observer?.unobserve(element);
    };
  };
}

/** Follows the element that takes the ref into a zone and out of it. */
export function useZone(zone: Zone, element: RefObject<Element>, report: Report): void {
  useLayoutEffect(() => zone(element.current!, report), []);
}
