import { type Direction, opposites } from '../kit/directions';

/** In the order of their numbers. */
export const directions: readonly Direction[] = ['up', 'down', 'left', 'right'];

export interface Card {
  points: Direction;
  /** A yellow one: its swipe goes the other way. */
  isReversed: boolean;
}

export const swipeFor = ({ points, isReversed }: Card): Direction =>
  isReversed ? opposites[points] : points;

/** A level holds its cards as numbers: it is saved with every swipe. */
export const packCard = ({ points, isReversed }: Card): number =>
  directions.indexOf(points) + (isReversed ? directions.length : 0);

export const unpackCard = (packed: number): Card => ({
  points: directions[packed % directions.length]!,
  isReversed: packed >= directions.length,
});
