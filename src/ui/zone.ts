import type { RefObject } from 'preact';
import { useLayoutEffect } from 'preact/hooks';

type Report = (entry: IntersectionObserverEntry) => void;

/** Tells when an element comes into the zone and when it leaves it, until it is called off. */
export type Zone = (element: Element, report: Report) => () => void;

/** A part of a scrolling window that its content can come into. */
export function zoneOf(scroller: RefObject<Element>, bounds: IntersectionObserverInit): Zone {
  const reports = new WeakMap<Element, Report>();
  let observer: IntersectionObserver | undefined;
  const report = (entries: readonly IntersectionObserverEntry[]) => {
    for (const entry of entries) {
      // Under another page or tab the window has no size, and nothing would be near it.
      if (entry.rootBounds?.width) reports.get(entry.target)?.(entry);
    }
  };
  return (element, own) => {
    observer ??= new IntersectionObserver(report, { root: scroller.current, ...bounds });
    reports.set(element, own);
    observer.observe(element);
    return () => observer?.unobserve(element);
  };
}

/** Follows the element that takes the ref into a zone and out of it. */
export function useZone(zone: Zone, element: RefObject<Element>, report: Report): void {
  useLayoutEffect(() => zone(element.current!, report), []);
}
