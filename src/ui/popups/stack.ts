import { computed, type Signal, signal } from '@preact/signals';
import type { ComponentChildren } from 'preact';
import type { Scope } from '../../base/scope';

export interface PopupOptions {
  /**
   * `sheet`: from below on phones, a centred card on tablets. `card`: a centred card everywhere.
   * `cover`: the whole screen, without a panel.
   */
  form?: 'sheet' | 'card' | 'cover';
  /** The page below stays as bright as it is, for views that darken it themselves. */
  keepsLight?: boolean;
  /** Whether back, Escape, a tap beside it and dragging it down close it without an answer. */
  closeable?: boolean;
  /** Its name for screen readers where it has no heading. */
  label?: string;
  testId?: string;
  /** The popup closes without an answer when this scope does. */
  scope?: Scope;
}

export interface Popup {
  id: number;
  view: () => ComponentChildren;
  options: PopupOptions;
  closeable: boolean;
  isClosing: Signal<boolean>;
  /** Closes it without an answer. */
  dismiss: () => void;
}

let lastId = 0;
const shown = signal<readonly Popup[]>([]);

/** What the host draws: the open popups and those on their way out. */
export const drawnPopups = computed(() => shown.value);
/** The open popups, the top one last. */
export const openPopups = computed(() => shown.value.filter(popup => !popup.isClosing.value));

/** A popup hides the whole page, or just makes way for it: then the page needs no movement of its own. */
export const isScreenCovered = computed(() =>
  shown.value.some(({ options }) => options.form === 'cover' && !options.keepsLight),
);

/**
 * Opens a popup above all others. Resolves with the answer given to `close` as soon as it closes, or with
 * nothing when it was dismissed.
 */
export function openPopup<T = void>(
  view: (close: (answer: T) => void) => ComponentChildren,
  options: PopupOptions = {},
): Promise<T | undefined> {
  if (options.scope?.isClosed) return Promise.resolve(undefined);
  return new Promise(resolve => {
    const close = (answer: T | undefined) => {
      if (popup.isClosing.peek()) return;
      release?.();
      popup.isClosing.value = true;
      resolve(answer);
    };
    const popup: Popup = {
      id: ++lastId,
      view: () => view(close),
      options,
      closeable: options.closeable ?? true,
      isClosing: signal(false),
      dismiss: () => close(undefined),
    };
    shown.value = [...shown.peek(), popup];
    const release = options.scope?.add(popup.dismiss);
  });
}

/** For what a tap opens: the second half of a double tap comes before the first popup is in sight. */
export function openOnce(open: () => unknown): void {
  if (openPopups.peek().length === 0) open();
}

/**
 * For the back button. True when a popup was open and took the press, be it that it closed or that it may not
 * be closed; false when there was none.
 */
export function closeTopPopup(): boolean {
  const top = openPopups.peek().at(-1);
  if (top?.closeable) top.dismiss();
  return top !== undefined;
}

/** Takes a closed popup off the screen. */
export function removePopup(popup: Popup): void {
  shown.value = shown.peek().filter(other => other !== popup);
}
