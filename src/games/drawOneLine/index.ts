import { freshSeed } from '../../base/random';
import { playedLevelsOfGame } from '../../data/levelStatus';
import { factsOf } from '../facts';
import { defineGame } from '../session/definition';
import { Board } from './board';
import { LanternString } from './LanternString';
import { Lanterns } from './Lanterns';
import type { DrawOneLineLevel } from './level';
import { DrawOneLineRound } from './round';

/** The hand draws a picture of any length in this time. */
const drawingTime = 2200;
const frameTime = 16;
const longestStep = 100;

export default defineGame<DrawOneLineLevel, DrawOneLineRound>({
  game: 'drawOneLine',
  createRound: (session, picture) => new DrawOneLineRound(session, picture),
  Board,
  Keepsake: Lanterns,
  InScene: LanternString,
  collectionTitle: 'drawOneLineCollectionComplete',
  completionEvent: 'oneline_complete',
  *tutorial(round) {
    const { length } = round;
    try {
      yield { act: () => round.showSolution(1), wait: 320 };
      yield { point: 'drawOneLineTip', wait: 160 };
      let last = performance.now();
      for (let drawn = 1; drawn < length; ) {
        yield { act: () => round.showSolution(drawn), point: 'drawOneLineTip', glide: frameTime };
        const now = performance.now();
        // On a slow device it goes on in larger steps.
        const elapsed = Math.min(longestStep, Math.max(frameTime, now - last));
        drawn += Math.ceil((length * elapsed) / drawingTime);
        last = now;
      }
      yield { act: () => round.showSolution(length), wait: 640 };
    } finally {
      round.showSolution(0);
    }
  },
  /** Who has drawn every picture gets them again, in any order. */
  seed: level =>
    playedLevelsOfGame('drawOneLine').length < factsOf('drawOneLine').levels ? level : freshSeed(),
});
