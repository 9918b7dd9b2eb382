import type { LevelBuilder } from '../levels/request';
import { type CellsToRemember, scatterCells } from '../levels/scatterCells';

/** The cells with an owl. */
export type OwlsLevel = CellsToRemember;

export const buildLevel: LevelBuilder<OwlsLevel> = scatterCells;
