import type { LevelBuilder } from '../levels/request';
import { type CellsToRemember, scatterCells } from '../levels/scatterCells';

export type OwlsLevel = CellsToRemember;

export const buildLevel: LevelBuilder<OwlsLevel> = scatterCells;
