import type { GameId } from '../base/games';
import { gamePictures } from '../ui/art/games/gamePictures';

/** One game of each kind, for those who don't know any yet. */
export const sampleGames: readonly GameId[] = [
  'matchThePair',
  'basicMath',
  'drawOneLine',
  'wordPuzzle',
  'sudoku',
];

/** Their pictures. What is there before it is drawn shows at once. */
export const fetchSampleGames = () => Promise.all(sampleGames.map(game => gamePictures[game].fetch()));
