export { type Difficulty, difficulties, type GameId, gameIds } from '../base/games';
