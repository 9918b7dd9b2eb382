/** What the pages around a game know of it without loading it. */
export interface GameFacts {
  /** How many there are. After the last one the last comes again. */
  readonly levels: number;
  /** Short rounds that make a level. Without rounds, a level is one board. */
  readonly rounds: number;
  /** Whether the player chooses how hard it is. */
  readonly hasDifficulty: boolean;
  /** Whether a result tells the share of right answers. */
  readonly showsAccuracy: boolean;
}

const usual = { rounds: 1, hasDifficulty: true, showsAccuracy: false };

/** The 28 games, in the order in which stored records and settings list them. */
const games = {
  hiddenOwls: { levels: 1325, rounds: 5, showsAccuracy: true },
  smoothie: { levels: 1369 },
  mathClass: { levels: 1345, rounds: 5, showsAccuracy: true },
  basicMath: { levels: 1332, rounds: 5, showsAccuracy: true },
  laundryService: { levels: 78, hasDifficulty: false, showsAccuracy: true },
  trueDetective: { levels: 1395, rounds: 5, showsAccuracy: true },
  missingNumber: { levels: 1322, rounds: 5, showsAccuracy: true },
  numberMining: { levels: 1315, rounds: 5, showsAccuracy: true },
  arrows: { levels: 101, hasDifficulty: false, showsAccuracy: true },
  matchThePair: { levels: 1313, rounds: 5 },
  roboticFlows: { levels: 1372 },
  drawOneLine: { levels: 60, hasDifficulty: false },
  oddOneOut: { levels: 1313, rounds: 5, showsAccuracy: true },
  towersOfHanoi: { levels: 1386 },
  crackTheCode: { levels: 1327, rounds: 5 },
  chasingFireflies: { levels: 1365, rounds: 5 },
  cerealShuffle: { levels: 1331, rounds: 5 },
  shellCollector: { levels: 1362, rounds: 5 },
  zooQuest: { levels: 1391 },
  connectBalls: { levels: 1341 },
  crosswords: { levels: 1000, hasDifficulty: false },
  wordPuzzle: { levels: 1000 },
  nonogram: { levels: 158, hasDifficulty: false },
  colorBlock: { levels: 1000 },
  arrowAway: { levels: 600, hasDifficulty: false },
  sudoku: { levels: 1000 },
  vimzodoku: { levels: 1000 },
  wordBubbleSort: { levels: 120, hasDifficulty: false },
} satisfies Record<string, Pick<GameFacts, 'levels'> & Partial<GameFacts>>;

export type GameId = keyof typeof games;
export const gameIds = Object.keys(games) as readonly GameId[];

export const factsOf = (game: GameId): GameFacts => ({ ...usual, ...games[game] });

/** Whether a level of the game is several short rounds. */
export const isRoundGame = (game: GameId): boolean => factsOf(game).rounds > 1;

export const difficulties = ['easy', 'medium', 'hard'] as const;
export type Difficulty = (typeof difficulties)[number];
