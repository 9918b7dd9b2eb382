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

/** A touch that the hand feels, on devices that have one. */
export function vibrate(pattern: keyof typeof patterns): void {
  // Without a touch before it, some browsers refuse and complain.
  if (navigator.userActivation && !navigator.userActivation.hasBeenActive) return;
  navigator.vibrate?.(patterns[pattern]);
}
