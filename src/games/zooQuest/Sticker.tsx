import type { CSSProperties } from 'preact';
import { type Animal, animals } from './animals';
import { pictures } from './pictures';
import css from './Sticker.module.css';

/** An animal keeps its tilt wherever it goes: a new one must not stand out. */
const tilts = [-6, 5, -3, 7, -5, 4, -7, 3];

/** An animal cut out of paper: its white edge and its shadow are the picture again, drawn with a thick line. */
export function Sticker({ animal }: { animal: Animal }) {
  const number = animals.indexOf(animal);
  const id = `zooQuest${number}`;
  const Picture = pictures[animal];
  return (
    <svg
      viewBox="-2.5 -2.5 37 37"
      class={css.sticker}
      style={{ '--tilt': `${tilts[number % tilts.length]}deg` } as CSSProperties}
      aria-hidden="true"
    >
      <use href={`#${id}`} y="1.2" class={css.shadow} />
      <use href={`#${id}`} class={css.edge} />
      <g id={id}>
        <Picture width="32" height="32" overflow="visible" />
      </g>
    </svg>
  );
}
