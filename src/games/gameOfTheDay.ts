import { ofTheDay } from '../base/clock';
import type { GameId } from '../base/games';
import { gameOfTheDaysOrder } from '../config/catalogue';
import { playableGames } from './playable';

export const gameOfTheDay = (): GameId | undefined =>
  ofTheDay(gameOfTheDaysOrder.value.filter(game => playableGames.includes(game)));
