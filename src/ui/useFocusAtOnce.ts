import type { RefObject } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';

/**
 * Takes the focus when it appears, so that who uses keys or a screen reader goes on with what is new. For an element
 * with `tabIndex={-1}`.
 */
export function useFocusAtOnce<E extends HTMLElement>(): RefObject<E> {
  const ref = useRef<E>(null);
  useLayoutEffect(() => ref.current!.focus({ preventScroll: true }), []);
  return ref;
}
