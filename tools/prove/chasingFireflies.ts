import { buildLevel } from '../../src/games/chasingFireflies/level';
import { proveCellsToRemember } from './hiddenOwls';
import type { Report } from './proof';

export const prove = (seeds: number): Report => proveCellsToRemember('chasingFireflies', buildLevel, seeds);
