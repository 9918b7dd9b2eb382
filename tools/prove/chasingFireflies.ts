import { buildLevel } from '../../src/games/chasingFireflies/level';
import { proveCellsToRemember } from './hiddenOwls';

export const prove = (count: number) => proveCellsToRemember('chasingFireflies', buildLevel, count);
