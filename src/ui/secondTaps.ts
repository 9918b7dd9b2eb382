import type { Scope } from '../base/scope';

const doubleTapTime = 350;
/** A finger hardly moves between the halves of a double tap. */
const doubleTapReach = 40;

/**
 * The second half of a double tap is meant for the button that took the first. Where that has gone or lies covered, it
 * would press what has come in its place, so it does nothing. In a `data-playground` fingers are fast, and each tap
 * counts.
 */
export function ignoreSecondTaps(scope: Scope): void {
  let first = { time: Number.NEGATIVE_INFINITY, x: 0, y: 0, pressed: null as Element | null };
  let isIgnored = false;
  let isMouse = false;

  const onDown = (event: PointerEvent) => {
    const { timeStamp: time, clientX: x, clientY: y } = event;
    const isSecond =
      time - first.time < doubleTapTime && Math.hypot(x - first.x, y - first.y) < doubleTapReach;
    const { pressed } = first;
    isMouse = event.pointerType === 'mouse';
    isIgnored = isSecond && !!pressed && !pressed.contains(document.elementFromPoint(first.x, first.y));
    if (isIgnored) event.stopPropagation();
    else first = { time, x, y, pressed: pressedBy(event.target as Element) };
  };
  const onClick = (event: MouseEvent) => {
    // Keys click without a finger, and a mouse counts itself.
    if (!isIgnored || event.detail === 0 || (isMouse && event.detail === 1)) return;
    event.stopPropagation();
    // A radio button would still be chosen.
    event.preventDefault();
  };
  scope.listen(window, 'pointerdown', onDown, { capture: true });
  scope.listen(window, 'click', onClick, { capture: true });
}

const pressedBy = (target: Element): Element | null =>
  target.closest('[data-playground]') ?? target.closest('button, a, label, dialog');
