import type { GameId } from '../../base/games';
import type { SoundName } from './recipes';

const answers = ['correct', 'wrong'] as const;
const scene = ['appear', 'correct', 'disappear', 'wrong'] as const;

/** The sounds of each game. What a game doesn't have here stays silent. */
export const gameSounds: Record<GameId, readonly SoundName[]> = {
  hiddenOwls: ['hoot', ...answers, 'disappear'],
  smoothie: ['done', 'moveUp', 'moveDown', 'appear', 'clink'],
  mathClass: [...answers, 'chalk'],
  basicMath: [...answers, 'weigh'],
  laundryService: answers,
  trueDetective: scene,
  missingNumber: [...scene, 'note'],
  numberMining: [...scene, 'note'],
  arrows: [...answers, 'note', 'bonus'],
  matchThePair: [...answers, 'flip'],
  roboticFlows: ['done', 'wrong'],
  drawOneLine: [...answers, 'kindle', 'tap', 'drawing'],
  oddOneOut: ['appear', ...answers, 'applause'],
  towersOfHanoi: ['moveDown', 'moveUp'],
  crackTheCode: [...answers, 'unlocking', 'tap'],
  chasingFireflies: [...answers, 'lightUp', 'wing', 'bonus'],
  cerealShuffle: [...answers, 'crunch'],
  shellCollector: [...scene, 'note'],
  zooQuest: scene,
  connectBalls: ['tap', 'beads', 'wrong', 'drawing'],
  crosswords: [...answers, 'selectLetter', 'done', 'appear', 'bonus'],
  wordPuzzle: ['appear', ...answers, 'startSelecting', 'done', 'drawing'],
  nonogram: ['appear', ...answers, 'note', 'done', 'switch'],
  colorBlock: ['appear', 'disappear', 'colorPop', 'done', 'build'],
  arrowAway: ['note', 'wrong', 'done', 'hint'],
  sudoku: [...answers, 'booster', 'hint', 'completeAppear', 'completeDisappear', 'tap', 'appear', 'sunrise'],
  vimzodoku: [...answers, 'delete', 'cross', 'booster', 'hint', 'appear', 'lullaby'],
  wordBubbleSort: ['appear', 'tap', ...answers, 'moveUp', 'plop', 'pop', 'complete', 'hint'],
};

/** Played by the frame around the games, so every game has them. */
export const frameSounds = ['coin', 'levelComplete'] as const satisfies readonly SoundName[];
