import type { Scope } from '../../base/scope';

/**
 * Browsers send a click for one finger only, and none shortly after a flick. Who plays with two thumbs presses buttons
 * while the other still rests on the screen, so every touch that ends on the button where it began clicks it.
 */
export function hearEveryFinger(scope: Scope): void {
  const onLift = (event: TouchEvent) => {
    for (const { target, clientX, clientY } of event.changedTouches) {
      const button = (target as Element).closest('button');
      if (!button || document.elementFromPoint(clientX, clientY)?.closest('button') !== button) continue;
      // The browser's own click would be the second one.
      event.preventDefault();
      const place = { clientX, clientY, bubbles: true, cancelable: true };
      button.dispatchEvent(new MouseEvent('click', { ...place, detail: 1 }));
    }
  };
  scope.listen(document, 'touchend', onLift, { passive: false });
}
