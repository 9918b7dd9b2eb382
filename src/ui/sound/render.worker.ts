import type { GameId } from '../../base/games';
import { recipes, type SoundName } from './recipes';
import { voices } from './voices';

/** Without a game the sound belongs to the app itself. */
export interface RenderRequest {
  id: number;
  name: SoundName;
  game: GameId | undefined;
}

export interface RenderAnswer {
  id: number;
  samples: Float32Array<ArrayBuffer>;
}

addEventListener('message', ({ data }: MessageEvent<RenderRequest>) => {
  const samples = recipes[data.name](data.game ? voices[data.game] : { body: 'marimba', step: 0 });
  const answer: RenderAnswer = { id: data.id, samples };
  postMessage(answer, { transfer: [samples.buffer] });
});
