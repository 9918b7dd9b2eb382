import { wantsLessMotion } from '../../ui/art/motion/useMotion';

/** Brings a place of the path to the middle. From far away it comes in from nearby, past land that is built. */
export function glideTo(scroller: Element, target: Element): void {
  const window = scroller.getBoundingClientRect();
  const way = target.getBoundingClientRect().top - window.top - window.height / 2;
  const nearby = 1.5 * window.height * Math.sign(way);
  if (Math.abs(way) > Math.abs(nearby)) {
    scroller.scrollBy({ top: way - nearby, behavior: 'instant' });
  }
  target.scrollIntoView({ block: 'center', behavior: wantsLessMotion() ? 'instant' : 'smooth' });
}

export function jumpTo(target: Element, block: ScrollLogicalPosition = 'center'): void {
  target.scrollIntoView({ block, behavior: 'instant' });
}
