import type { GameId } from '../../../base/games';
import { lazyPicture, type PictureLoader } from '../lazyPicture';

/* The ground shows at once, the drawing follows; each game's drawing is a file of its own. */
/** `drawOneLine` has a second look, in wood. */
export type GameLook = GameId | 'drawOneLineWood';

const table: Record<GameLook, [ground: string, load: PictureLoader]> = {
  hiddenOwls: ['#2f66a3', () => import('./pictures/hiddenOwls')],
  smoothie: ['#ff8a7a', () => import('./pictures/smoothie')],
  mathClass: ['#b8405f', () => import('./pictures/mathClass')],
  basicMath: ['#3e8ee0', () => import('./pictures/basicMath')],
  laundryService: ['#8ccbed', () => import('./pictures/laundryService')],
  trueDetective: ['#12a09b', () => import('./pictures/trueDetective')],
  missingNumber: ['#4a5fc4', () => import('./pictures/missingNumber')],
  numberMining: ['#6a49a5', () => import('./pictures/numberMining')],
  arrows: ['#2d7d97', () => import('./pictures/arrows')],
  matchThePair: ['#3c9270', () => import('./pictures/matchThePair')],
  roboticFlows: ['#b2377f', () => import('./pictures/roboticFlows')],
  drawOneLine: ['#8a68d8', () => import('./pictures/drawOneLine')],
  drawOneLineWood: ['#a8744a', () => import('./pictures/drawOneLine')],
  oddOneOut: ['#b765c4', () => import('./pictures/oddOneOut')],
  towersOfHanoi: ['#3aa86f', () => import('./pictures/towersOfHanoi')],
  crackTheCode: ['#4c50c6', () => import('./pictures/crackTheCode')],
  chasingFireflies: ['#17566f', () => import('./pictures/chasingFireflies')],
  cerealShuffle: ['#f39db4', () => import('./pictures/cerealShuffle')],
  shellCollector: ['#57b4ee', () => import('./pictures/shellCollector')],
  zooQuest: ['#f6bd55', () => import('./pictures/zooQuest')],
  connectBalls: ['#3c72bd', () => import('./pictures/connectBalls')],
  crosswords: ['#148f80', () => import('./pictures/crosswords')],
  wordPuzzle: ['#bd8f66', () => import('./pictures/wordPuzzle')],
  nonogram: ['#6fbf74', () => import('./pictures/nonogram')],
  colorBlock: ['#7a45bb', () => import('./pictures/colorBlock')],
  arrowAway: ['#8a3180', () => import('./pictures/arrowAway')],
  sudoku: ['#6aa6fa', () => import('./pictures/sudoku')],
  vimzodoku: ['#2a44ab', () => import('./pictures/vimzodoku')],
  wordBubbleSort: ['#2191c9', () => import('./pictures/wordBubbleSort')],
};

export const gamePictures = Object.fromEntries(
  Object.entries(table).map(([game, [ground, load]]) => [game, { ground, Picture: lazyPicture(load) }]),
) as Record<GameLook, { ground: string; Picture: ReturnType<typeof lazyPicture> }>;
