import { defineGame } from '../session/definition';
import { Board } from './board';
import { configuredLevel } from './configured';
import type { ConnectBallsLevel } from './grid';
import { Necklaces } from './Necklaces';
import { ConnectBallsRound } from './round';
import { Tools } from './tools';

export default defineGame<ConnectBallsLevel, ConnectBallsRound>({
  game: 'connectBalls',
  createRound: (session, level) =>
    new ConnectBallsRound(session, configuredLevel(session.difficulty, session.levelIndex) ?? level),
  Board,
  Tools,
  keepsGround: true,
  VimzoAccessory: Necklaces,
  completionEvent: 'balls_complete',
  *tutorial(round) {
    const hint = round.nextHint;
    if (!hint) return;
    yield { wait: 1000 };
    yield { point: `connectBallsBall${hint.from.cell}`, wait: 200 };
    yield { act: () => round.showHint(), wait: hint.time };
    yield { act: () => round.finishHint(hint) };
  },
});
