import { ofTheDay } from '../base/clock';
import type { GameId } from '../base/games';
import { gameOfTheDaysOrder } from '../config/catalogue';

export const gameOfTheDay = (): GameId | undefined => ofTheDay(gameOfTheDaysOrder.value);
