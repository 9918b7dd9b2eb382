/** Seed for games in which a level always has the same board. */
export const fixedSeed = (level: number, _round: number, difficultyIndex: number): number =>
  (level + 1) * 1009 + (difficultyIndex + 1) * 100003;
