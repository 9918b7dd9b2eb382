/** In the order of their numbers: a direction and its opposite differ in the last bit. */
export const directions = ['up', 'down', 'left', 'right'] as const;
export type Direction = (typeof directions)[number];

export interface Card {
  points: Direction;
  /** A yellow one: its swipe goes the other way. */
  isReversed: boolean;
}

export const opposite = (direction: Direction): Direction => directions[directions.indexOf(direction) ^ 1]!;

export const swipeFor = ({ points, isReversed }: Card): Direction => (isReversed ? opposite(points) : points);

/** A level holds its cards as numbers: it is saved with every swipe. */
export const packCard = ({ points, isReversed }: Card): number =>
  directions.indexOf(points) + (isReversed ? directions.length : 0);

export const unpackCard = (packed: number): Card => ({
  points: directions[packed % directions.length]!,
  isReversed: packed >= directions.length,
});
