import type { Scope } from '../../base/scope';

/** Milliseconds of touch, pause, touch … */
const patterns = {
  selection: [5],
  soft: [8],
  light: [12],
  medium: [22],
  success: [14, 70, 26],
  warning: [26, 80, 18],
  error: [24, 60, 24, 60, 34],
};

let shows = 0;

/** What is only shown is felt by nobody, as long as the scope is open. */
export function keepStill(scope: Scope): void {
  shows++;
  scope.add(() => {
    shows--;
  });
}

/** A touch that the hand feels, on devices that have one. */
export function vibrate(pattern: keyof typeof patterns): void {
  if (shows > 0) return;
  // Without a touch before it, some browsers refuse and complain.
  if (navigator.userActivation && !navigator.userActivation.hasBeenActive) return;
  navigator.vibrate?.(patterns[pattern]);
}
