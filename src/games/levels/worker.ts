import type { GameId } from '../../base/games';
import { buildLevel } from './builders';
import type { LevelRequest } from './request';

export interface WorkerOrder {
  id: number;
  game: GameId;
  request: LevelRequest;
}

export type WorkerAnswer = { id: number; level: unknown } | { id: number; error: string };

addEventListener('message', async ({ data }: MessageEvent<WorkerOrder>) => {
  let answer: WorkerAnswer;
  try {
    answer = { id: data.id, level: await buildLevel(data.game, data.request) };
  } catch (error) {
    answer = { id: data.id, error: String(error) };
  }
  postMessage(answer);
});
