import { twinOf } from '../kit/twins';
import type { OddOneOutLevel } from './level';

/** A text for each guest. The two of a pair have the same. */
export const guestsOf = ({ elements, snacks }: OddOneOutLevel): readonly string[] =>
  elements.map((person, cell) => (snacks ? `${person} ${snacks[cell]}` : person));

/** The cell of the guest who came alone. */
export const findOdd = (guests: readonly string[]): number =>
  guests.findIndex((_, cell) => twinOf(guests, cell) === undefined);
