/** The seed of games whose levels keep their board, however often they are played: the queens puzzle and sudoku. */
export const queensLevelSeed = (level: number, _round: number, difficultyIndex: number): number =>
  (level + 1) * 1009 + (difficultyIndex + 1) * 100003;
