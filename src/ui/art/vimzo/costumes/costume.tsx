import type { ComponentChildren } from 'preact';
import type { Point, Skin } from '../body';
import type { Pose } from '../poses';

type Layer = () => ComponentChildren;

/**
 * What Vimzo wears, drawn in the frame of the body (200 × 200, see `body.ts`), at most 30 beyond it. Every part is
 * optional. Hats end at y 104 and coats start at 155: the face is between them.
 */
export interface Costume {
  /** Behind the body: capes, wings. */
  back?: Layer;
  /** On the belly, below the mouth. */
  coat?: Layer;
  hat?: Layer;
  /** Over the face: glasses, beards, the front of a glass. */
  front?: Layer;
  skin?: Skin;
  beads?: string | readonly [string, string, string];
  /** Where beads go that don't sit on their points; null for one that isn't to be seen. */
  beadsAt?: { left?: Point | null; middle?: Point | null; right?: Point | null };
  /** Drawn in place of each bead. */
  bead?: (x: number, y: number) => ComponentChildren;
  sleeves?: string;
  /** Null where nothing is to be seen of the feet. */
  shoes?: string | null;
  /** How it holds itself, whatever the pose. */
  pose?: Partial<Pose>;
  /** In the left hand, which holds it at 0, 0. It stands in front of the body. */
  held?: Layer;
  heldRight?: Layer;
  /** Its size beside the others', for those who carry much. */
  fit?: number;
  /** How high it stands or jumps. */
  lift?: number;
  /** Degrees to the right. */
  tilt?: number;
}

/** The lower body, for coats of all kinds. */
export const coatShape =
  'M164.8,155.4c-11.5,19.6 -32.9,32.6 -57,32.6h-15.6c-24.2,0 -45.5,-13 -57,-32.6c39.6,10.8 90,10.8 129.7,0z';
