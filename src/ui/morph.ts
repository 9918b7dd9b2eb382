import { wantsLessMotion } from './art/motion/useMotion';

/** Changes what is on screen. What has a `view-transition-name` before and after moves to its new place. */
export function morph(change: () => void): void {
  if (!document.startViewTransition || wantsLessMotion()) {
    change();
    return;
  }
  const transition = document.startViewTransition(async () => {
    change();
    // The views are drawn anew in a microtask.
    await new Promise(resolve => setTimeout(resolve));
  });
  // Fails where the movement is skipped, such as in a hidden window. The change happens all the same.
  transition.ready.catch(() => {});
}
