import { wantsLessMotion } from './art/motion/lessMotion';
import { whenDrawn } from './whenDrawn';

/** A page that takes longer comes without a movement. */
const patience = 1000;

interface Options {
  arriving?: string | undefined;
  move?: () => void;
}

/**
 * Changes what is on screen. What has a `view-transition-name` before and after moves to its new place. `arriving`
 * selects what has to be there for that, where the change brings it only a moment later, and `move` may give the
 * movements another course once they stand ready.
 */
export function morph(change: () => void, { arriving, move }: Options = {}): void {
  if (!document.startViewTransition || wantsLessMotion()) {
    change();
    return;
  }
  const transition = document.startViewTransition(async () => {
    change();
    // The views are drawn anew in a microtask.
    await new Promise(resolve => setTimeout(resolve));
    if (arriving) await isThere(arriving);
  });
  // Fails where the movement is skipped, such as in a hidden window. The change happens all the same.
  transition.ready.then(move, () => {});
}

function isThere(selector: string): Promise<void> {
  return new Promise(resolve => {
    const stop = whenDrawn(document.body, () => {
      const isDrawn = document.querySelector(selector) !== null;
      if (isDrawn) resolve();
      return isDrawn;
    });
    setTimeout(() => {
      stop();
      resolve();
    }, patience);
  });
}
