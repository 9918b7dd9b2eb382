import { createContext, type RefObject } from 'preact';
import { useContext, useLayoutEffect, useRef, useState } from 'preact/hooks';

/** How far ahead the path is built, in pixels: more than a fast finger gets in a moment. */
const ahead = 1200;

type Report = (isNear: boolean) => void;

/** Tells parts of a long list when they come near its window and when they leave it. */
export class Nearness {
  private readonly reports = new WeakMap<Element, Report>();
  private observer: IntersectionObserver | undefined;
  private readonly waiting = new Set<Element>();

  /** Starts once the scrolling element is there. */
  start(root: Element): () => void {
    this.observer = new IntersectionObserver(
      entries => {
        for (const { target, isIntersecting } of entries) this.reports.get(target)?.(isIntersecting);
      },
      { root, rootMargin: `${ahead}px 0px` },
    );
    for (const element of this.waiting) this.observer.observe(element);
    this.waiting.clear();
    return () => this.observer?.disconnect();
  }

  watch(element: Element, report: Report): () => void {
    this.reports.set(element, report);
    if (this.observer) this.observer.observe(element);
    else this.waiting.add(element);
    return () => {
      this.waiting.delete(element);
      this.observer?.unobserve(element);
    };
  }
}

export const NearnessContext = createContext(new Nearness());

/** Whether the element that takes the ref is near the window. Where the focus is stays built. */
export function useNearness<E extends Element>(initially: boolean): [ref: RefObject<E>, isNear: boolean] {
  const nearness = useContext(NearnessContext);
  const ref = useRef<E>(null);
  const [isNear, setNear] = useState(initially);
  useLayoutEffect(
    () =>
      nearness.watch(ref.current!, near => setNear(near || ref.current!.contains(document.activeElement))),
    [],
  );
  return [ref, isNear];
}
