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

/** Gives a board the focus that nothing else has, whenever it is the player's turn and with each new round. */
export function useLostFocus(isLocked: ReadonlySignal<boolean>, round: ReadonlySignal<unknown>) {
  const board = useRef<HTMLDivElement>(null);
  useSignalEffect(() => {
    if (isLocked.value || drawnPopups.value.length > 0 || !round.value) return;
    const frame = requestAnimationFrame(() => {
      const isLost = document.activeElement === document.body;
      const first = board.current?.querySelector<HTMLElement>('button:not([tabindex="-1"])');
      if (isLost) (first ?? board.current)?.focus({ preventScroll: true });
    });
    return () => cancelAnimationFrame(frame);
  });
  return board;
}
