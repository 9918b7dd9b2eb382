import type { ComponentChildren } from 'preact';
import type { Point } from '../body';

type Layer = () => ComponentChildren;

/**
 * What Vimzo wears, drawn in the frame of the body (200 × 200, see `body.ts`). Every part is optional.
 * The middle point of the crown is under the hat; its bead sits on top of it.
 */
export interface Costume {
  /** Behind the body: capes, wings. */
  back?: Layer;
  /** On the belly, below the mouth. */
  coat?: Layer;
  hat?: Layer;
  /** Where the middle bead goes when a hat covers its place. */
  middleBead?: Point;
  beads?: string;
  sleeves?: string;
  shoes?: string;
  /** In the left hand, which holds it at 0, 0. It stands in front of the body. */
  held?: Layer;
}

/** The lower body, for coats of all kinds. */
export const coatShape =
  'M164.8,155.4c-11.5,19.6 -32.9,32.6 -57,32.6h-15.6c-24.2,0 -45.5,-13 -57,-32.6c39.6,10.8 90,10.8 129.7,0z';
