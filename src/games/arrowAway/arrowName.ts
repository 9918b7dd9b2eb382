import { t } from '../../data/texts';
import { directionNames } from '../kit/directions';
import { placeName } from '../kit/TapGrid';
import type { ArrowBoard } from './boardText';

/** Where an arrow points, and where its head is. */
export function arrowName({ arrows, cols }: ArrowBoard, arrow: number): string {
  const { cells, direction } = arrows[arrow]!;
  return `${t(directionNames[direction])}, ${placeName(cells[0]!, cols)}`;
}
