import type { ComponentChildren } from 'preact';
import { useEffect, useState } from 'preact/hooks';

/**
 * How many of a large board's cells are drawn by now: some more in each frame. All at once, they would hold up a slow
 * phone in the moment when the level opens.
 */
export function useInParts(total: number, atOnce: number): number {
  const [drawn, setDrawn] = useState(atOnce);
  useEffect(() => {
    if (drawn < total) setDrawn(drawn + atOnce);
  }, [drawn, total, atOnce]);
  return Math.min(drawn, total);
}

/** Draws its contents a frame after what is around them. */
export function NextFrame({ children }: { children: ComponentChildren }) {
  return useInParts(2, 1) === 2 ? children : null;
}
