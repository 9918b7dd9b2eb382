/** The 28 games, in the order in which stored records and settings list them. */
export const gameIds = [
  'hiddenOwls',
  'smoothie',
  'mathClass',
  'basicMath',
  'laundryService',
  'trueDetective',
  'missingNumber',
  'numberMining',
  'arrows',
  'matchThePair',
  'roboticFlows',
  'drawOneLine',
  'oddOneOut',
  'towersOfHanoi',
  'crackTheCode',
  'chasingFireflies',
  'cerealShuffle',
  'shellCollector',
  'zooQuest',
  'connectBalls',
  'crosswords',
  'wordPuzzle',
  'nonogram',
  'colorBlock',
  'arrowAway',
  'sudoku',
  'vimzodoku',
  'wordBubbleSort',
] as const;

export type GameId = (typeof gameIds)[number];

export const difficulties = ['easy', 'medium', 'hard'] as const;
export type Difficulty = (typeof difficulties)[number];

const gamesOfRounds: readonly GameId[] = [
  'hiddenOwls',
  'mathClass',
  'basicMath',
  'trueDetective',
  'missingNumber',
  'numberMining',
  'matchThePair',
  'oddOneOut',
  'crackTheCode',
  'chasingFireflies',
  'cerealShuffle',
  'shellCollector',
];

/** Whether a level of the game is five short rounds. */
export const isRoundGame = (game: GameId): boolean => gamesOfRounds.includes(game);
