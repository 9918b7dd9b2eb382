import { type ReadonlySignal, useSignalEffect } from '@preact/signals';
import type { RefObject } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';
import { drawnPopups } from '../../ui/popups/stack';

/*
 * Who plays by keys or with a screen reader goes on with what is new, and not at the top of the page, where the focus
 * falls when its element goes.
 */

/** Takes the focus when it appears. For an element with `tabIndex={-1}`. */
export function useFocusAtOnce<E extends HTMLElement>(): RefObject<E> {
  const ref = useRef<E>(null);
  useLayoutEffect(() => ref.current!.focus({ preventScroll: true }), []);
  return ref;
}

/**
 * Gives a board the focus that nothing else has, whenever it is the player's turn and with each new round: to what
 * stands where the player was before, or else to the first thing to press.
 */
export function useLostFocus(isLocked: ReadonlySignal<boolean>, round: ReadonlySignal<unknown>) {
  const board = useRef<HTMLDivElement>(null);
  const lastKey = useRef<string | undefined>(undefined);
  useSignalEffect(() => {
    if (isLocked.value || drawnPopups.value.length > 0 || !round.value) return;
    const frame = requestAnimationFrame(() => {
      if (document.activeElement !== document.body || !board.current) return;
      const same = document.querySelector<HTMLElement>(`[data-key="${lastKey.current}"]`);
      const first = board.current.querySelector<HTMLElement>('button:not([tabindex="-1"])');
      (same ?? first ?? board.current).focus({ preventScroll: true });
    });
    return () => cancelAnimationFrame(frame);
  });
  const onFocusIn = (event: FocusEvent) => {
    lastKey.current = (event.target as HTMLElement).dataset.key;
  };
  return { board, onFocusIn };
}
