import { awake, bead } from './body';
import { Bead, CrownShape, Face } from './Head';
import type { Eyes, Mouth } from './poses';

interface Mood {
  eyes?: Eyes;
  mouth?: Mouth;
}

/** Vimzo's head alone in a frame of 168 × 168, to be placed in another picture. */
export function VimzoHead({ eyes = 'open', mouth = 'smile' }: Mood) {
  return (
    <g transform="translate(-16 -30)">
      <CrownShape crown={awake} />
      {awake.beads.map(([x, y]) => (
        <Bead x={x} y={y} fill={bead} />
      ))}
      <Face eyes={eyes} mouth={mouth} />
    </g>
  );
}

/** The same as a picture of its own: a mark, or a piece on a board. It fills the width it is given. */
export function VimzoFace({ class: extra, ...mood }: Mood & { class?: string }) {
  return (
    <svg viewBox="0 0 168 168" class={extra} aria-hidden="true">
      <VimzoHead {...mood} />
    </svg>
  );
}
