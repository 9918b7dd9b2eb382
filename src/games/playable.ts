import { type GameId, gameIds } from '../base/games';
import { reloadIfReplaced } from '../device/ownFiles';
import type { GameDefinition } from './session/definition';

const modules = import.meta.glob<{ default: GameDefinition }>('./*/index.ts');
const moduleOf = (game: GameId) => modules[`./${game}/index.ts`];

/** The games that are built: each one with a folder of its own. */
export const playableGames: readonly GameId[] = gameIds.filter(game => moduleOf(game));

export async function loadGame(game: GameId): Promise<GameDefinition> {
  const load = moduleOf(game);
  if (!load) throw new Error(`${game} is not built`);
  try {
    return (await load()).default;
  } catch (error) {
    void reloadIfReplaced();
    throw error;
  }
}
