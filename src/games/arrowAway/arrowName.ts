import { t } from '../../data/texts';
import { placeName } from '../kit/TapGrid';
import type { ArrowBoard } from './boardText';

const names = { up: 'arrowsUp', down: 'arrowsDown', left: 'arrowsLeft', right: 'arrowsRight' } as const;

/** Where an arrow points, and where its head is. */
export function arrowName({ arrows, cols }: ArrowBoard, arrow: number): string {
  const { cells, direction } = arrows[arrow]!;
  return `${t(names[direction])}, ${placeName(cells[0]!, cols)}`;
}
