import type { ComponentChildren } from 'preact';
import { useGradually } from './useGradually';

/** Draws its contents a frame after what is around them: all at once would hold up a slow phone. */
export function NextFrame({ children }: { children: ComponentChildren }) {
  return useGradually(2, 1) === 2 ? children : null;
}
