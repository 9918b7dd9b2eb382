import type { GameId } from '../../../base/games';
import { lazyPart } from '../../../ui/lazyPart';

/* What belongs to the games stays in their files, so that nobody else waits for it. */

export const GameScene = lazyPart<{ game: GameId }>(async () => ({
  default: (await import('../../../games/scene/GameScene')).GameScene,
}));

export const Preview = lazyPart<{ game: GameId; isSolved?: boolean; onReady?: () => void }>(
  () => import('../../../games/howToPlay/Preview'),
);
