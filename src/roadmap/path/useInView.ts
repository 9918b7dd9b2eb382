import type { RefObject } from 'preact';
import { useEffect, useState } from 'preact/hooks';

/** Where an element lies from the part of a scrolling window that nothing covers. */
export type Side = 'in' | 'above' | 'below';

export function useSide(root: RefObject<Element>, element: () => Element | null, key: unknown): Side {
  const [side, setSide] = useState<Side>('in');
  useEffect(() => {
    const target = element();
    if (!target) return;
    const observer = new IntersectionObserver(
      ([entry]) => {
        const { isIntersecting, boundingClientRect, rootBounds } = entry!;
        const isAbove = boundingClientRect.top < (rootBounds?.top ?? 0);
        setSide(isIntersecting ? 'in' : isAbove ? 'above' : 'below');
      },
      { root: root.current, rootMargin: '-15% 0px 0px' },
    );
    observer.observe(target);
    return () => observer.disconnect();
  }, [key]);
  return side;
}
