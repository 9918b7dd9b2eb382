import { defineGame } from '../session/definition';
import { Board } from './board';
import type { ArrowBoard } from './boardText';
import { ArrowAwayRound } from './round';
import { Tools } from './tools';

export default defineGame<ArrowBoard, ArrowAwayRound>({
  game: 'arrowAway',
  createRound: (session, board) => new ArrowAwayRound(session, board),
  Board,
  Tools,
  showsVerdict: true,
  announcesCorrectMoves: true,
  *tutorial(round) {
    const [arrow] = round.free;
    if (arrow === undefined) return;
    yield { wait: 900 };
    yield { point: `arrowAwayArrow${arrow}`, tap: () => round.tap(arrow), wait: 900 };
  },
});
