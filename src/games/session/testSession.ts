import type { GameId } from '../../base/games';
import { Scope } from '../../base/scope';
import { GameController } from './GameController';
import { readLaunch } from './launch';
import type { LevelRules } from './rules';

// Node 20 has none, and games vibrate.
globalThis.navigator ??= {} as Navigator;

/** For tests of single games: a session without pages, sounds and store. Every round gets the given level. */
export async function openTestSession<Level, Round>(
  game: GameId,
  level: Level,
  createRound: (session: GameController, level: Level) => Round,
  rules: Partial<LevelRules> = {},
) {
  const sounds: string[] = [];
  const session = new GameController({
    definition: {
      game,
      createRound: (session, level) => createRound(session, level as Level),
      Board: () => null,
    },
    launch: readLaunch({}),
    levelIndex: 0,
    difficulty: 'easy',
    rules: { points: 10, penalty: -4, pointsPerSecondLeft: 0, ...rules },
    services: {
      loadLevel: async () => level,
      playSound: (_, name) => sounds.push(name),
      offersTutorial: () => false,
      adapt: () => {},
      log: () => {},
      recordWin: async () => undefined,
      reportError: error => {
        throw error;
      },
    },
    pageScope: new Scope(),
  });
  await session.prepare();
  session.begin();
  /** The round that is on the board now. */
  const round = () => session.openRound.peek()!.round as Round;
  return { session, round, sounds };
}
