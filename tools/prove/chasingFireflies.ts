import { buildLevel } from '../../src/games/chasingFireflies/level';
import { examineCellsToRemember } from './hiddenOwls';
import { proveLevels } from './proof';

export const prove = (count: number) =>
  proveLevels(
    { game: 'chasingFireflies', buildLevel, examine: examineCellsToRemember, looksOf: level => level },
    count,
  );
