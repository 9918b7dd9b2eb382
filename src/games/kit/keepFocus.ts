import type { RefObject } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';

/** The `data-key` of the button that had the focus when its round ended. */
let left: string | undefined;

/**
 * Who plays with keys goes on with them: when the next round brings other buttons, the one in the same place has the
 * focus, or else the first. `name` is the first part of their keys.
 */
export function useKeptFocus<E extends HTMLElement>(name: string): RefObject<E> {
  const ref = useRef<E>(null);
  useLayoutEffect(() => {
    const buttons = [...ref.current!.querySelectorAll<HTMLElement>(`[data-key^="${name}"]`)];
    if (left?.startsWith(name)) {
      const same = buttons.find(button => button.dataset.key === left);
      (same ?? buttons[0])?.focus({ preventScroll: true });
    }
    left = undefined;
    return () => {
      left = buttons.find(button => button === document.activeElement)?.dataset.key ?? left;
    };
  }, []);
  return ref;
}
