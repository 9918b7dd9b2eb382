import type { RefObject } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';
import { Scope } from '../../../base/scope';
import { wantsLessMotion } from './lessMotion';

export interface MotionProps {
  /** Width and height in units of the design frame. */
  size: number;
  /** Moves when it is first shown, or when this turns true. With false it is a still picture. */
  play?: boolean;
  /** Called once the movement has come to rest. It always comes, also where the system asks for less motion. */
  onEnd?: () => void;
  class?: string;
}

export const frameSize = (size: number) => {
  const length = `calc(${size} * var(--u))`;
  return { width: length, height: length };
};

/** A piece of a picture, marked with `data-part`. */
export const part = (picture: Element, name: string) => picture.querySelector(`[data-part=${name}]`)!;

export const parts = (picture: Element, name: string) => [...picture.querySelectorAll(`[data-part=${name}]`)];

/**
 * Plays `motion` on the element that takes the ref. The element's own style is how it looks at rest: movements lead
 * there from somewhere else, so a picture that may not move shows its end at once and only fades in.
 */
export function useMotion<E extends Element>(
  { play = true, onEnd }: Pick<MotionProps, 'play' | 'onEnd'>,
  motion: (scope: Scope, element: E) => Promise<unknown>,
): RefObject<E> {
  const ref = useRef<E>(null);
  const end = useRef(onEnd);
  end.current = onEnd;
  useLayoutEffect(() => {
    const element = ref.current;
    if (!play || !element) return;
    const scope = new Scope();
    const rest = wantsLessMotion()
      ? scope.animate(element, { opacity: [0, 1] }, { duration: 250 })
      : motion(scope, element);
    rest.then(() => end.current?.());
    return () => scope.close();
  }, [play]);
  return ref;
}
