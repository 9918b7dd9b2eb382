import type { GameId } from '../../base/games';
import type { EventParams } from '../../gateway/events';

/** What the path adds to the events of a game that belongs to it. Handed in by those who know it. */
export const pathDetails = { of: (_game: GameId): EventParams => ({}) };
