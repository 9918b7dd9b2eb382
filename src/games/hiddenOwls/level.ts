import type { LevelBuilder } from '../levels/request';
import { type CellsToRemember, scatterCells } from '../levels/scatterCells';

export interface OwlsLevel extends CellsToRemember {
  /** The tree turns around once the owls have hidden, so that they are mirrored. */
  turns: boolean;
}

/** `sizes` are: rows; columns; owls; 1 if the tree turns around. */
export const buildLevel: LevelBuilder<OwlsLevel> = request => ({
  ...scatterCells(request),
  turns: request.sizes[3] === 1,
});
