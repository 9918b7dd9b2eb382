import { awake, bead } from './body';
import type { Costume } from './costumes/costume';
import { Bead, CrownShape, Face } from './Head';
import type { Eyes, Mouth } from './poses';

interface Mood {
  eyes?: Eyes;
  mouth?: Mouth;
}

interface HeadProps extends Mood {
  /** What there is of it on the head, and its colours. */
  worn?: Pick<Costume, 'back' | 'front' | 'skin'> & { beads?: string };
}

/** Vimzo's head alone in a frame of 168 × 168, to be placed in another picture. */
export function VimzoHead({ eyes = 'open', mouth = 'smile', worn = {} }: HeadProps) {
  return (
    <g transform="translate(-16 -30)">
      {worn.back?.()}
      <CrownShape crown={awake} skin={worn.skin} />
      {awake.beads.map(([x, y]) => (
        <Bead x={x} y={y} fill={worn.beads ?? bead} />
      ))}
      <Face eyes={eyes} mouth={mouth} />
      {worn.front?.()}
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
