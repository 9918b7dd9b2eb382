import type { Scope } from '../../base/scope';
import type { Direction } from '../kit/directions';

/** Shorter ones are taps. */
const shortest = 20;
/** No hand is as fast: one swipe was felt as two. */
const shortestPause = 110;

interface Point {
  clientX: number;
  clientY: number;
}

/** Where a finger went; a way as long as high counts as up or down. */
export function directionOf(from: Point, to: Point): Direction | undefined {
  const [x, y] = [to.clientX - from.clientX, to.clientY - from.clientY];
  if (Math.hypot(x, y) < shortest) return undefined;
  if (Math.abs(x) > Math.abs(y)) return x > 0 ? 'right' : 'left';
  return y > 0 ? 'down' : 'up';
}

/** Hears the swipes of all fingers: two thumbs are faster than one, and one may still be down when the other lifts. */
export function followSwipes(scope: Scope, element: HTMLElement, onSwipe: (to: Direction) => void): void {
  const fingers = new Map<number, Point>();
  let last = Number.NEGATIVE_INFINITY;
  scope.listen<PointerEvent>(element, 'pointerdown', event => {
    if (event.button !== 0) return;
    fingers.set(event.pointerId, event);
    element.setPointerCapture(event.pointerId);
  });
  scope.listen<PointerEvent>(element, 'pointerup', event => {
    const from = fingers.get(event.pointerId);
    fingers.delete(event.pointerId);
    const direction = from && directionOf(from, event);
    if (!direction || event.timeStamp - last < shortestPause) return;
    last = event.timeStamp;
    onSwipe(direction);
  });
  scope.listen<PointerEvent>(element, 'pointercancel', event => fingers.delete(event.pointerId));
}
