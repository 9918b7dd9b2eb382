import type { GameId } from '../../base/games';

/** What the game of the day stands on. */
export const featuredGameColours: Readonly<Record<GameId, string>> = {
  hiddenOwls: '#093253',
  smoothie: '#1c2257',
  mathClass: '#710c24',
  basicMath: '#043c7e',
  laundryService: '#23284e',
  trueDetective: '#087a79',
  missingNumber: '#093253',
  numberMining: '#332553',
  arrows: '#184259',
  matchThePair: '#30453d',
  roboticFlows: '#50043b',
  drawOneLine: '#3c1454',
  oddOneOut: '#4b2056',
  towersOfHanoi: '#045035',
  crackTheCode: '#303488',
  chasingFireflies: '#1f7e9c',
  cerealShuffle: '#ba6483',
  shellCollector: '#384fb4',
  zooQuest: '#332553',
  connectBalls: '#2d598f',
  crosswords: '#005754',
  wordPuzzle: '#6e5d55',
  nonogram: '#097f57',
  colorBlock: '#4b1b68',
  arrowAway: '#42134f',
  sudoku: '#5a97f6',
  vimzodoku: '#0c1b5a',
  wordBubbleSort: '#004b7b',
};

/** These are so light that they take dark text. */
export const lightGames: readonly GameId[] = ['cerealShuffle', 'sudoku'];
