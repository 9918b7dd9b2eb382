import { recipes, type SoundName } from './recipes';
import type { Voice } from './voices';

export interface RenderRequest {
  id: number;
  name: SoundName;
  voice: Voice;
}

export interface RenderAnswer {
  id: number;
  samples: Float32Array<ArrayBuffer>;
}

addEventListener('message', ({ data }: MessageEvent<RenderRequest>) => {
  const samples = recipes[data.name](data.voice);
  const answer: RenderAnswer = { id: data.id, samples };
  postMessage(answer, { transfer: [samples.buffer] });
});
