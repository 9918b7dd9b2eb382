import { clock } from '../base/clock';
import type { GameId } from '../base/games';
import { gameOfTheDaysOrder } from '../config/catalogue';
import { playableGames } from './playable';

const day = 86_400_000;

/** Changes at midnight UTC: for all players at the same moment. */
export function gameOfTheDay(): GameId | undefined {
  const order = gameOfTheDaysOrder.value.filter(game => playableGames.includes(game));
  return order[Math.floor(clock.now() / day) % order.length];
}
