import css from './TapRing.module.css';

/** A ring that spreads from the last tap. Give it the tap's number as `key`, so that each tap has its own. */
export function TapRing({ x, y }: { x: number; y: number }) {
  return <span class={css.ring} style={{ left: `${x}px`, top: `${y}px` }} aria-hidden="true" />;
}
