import type { GameId } from '../../base/games';
import { sampleRate } from './loudness';
import type { SoundName } from './recipes';
import type { RenderAnswer, RenderRequest } from './render.worker';

const buffers = new Map<string, Promise<AudioBuffer>>();
const waiting = new Map<number, (samples: Float32Array<ArrayBuffer>) => void>();
let worker: Worker | undefined;
let requests = 0;

/** The finished sound. Each is made once, away from the interface thread. */
export function soundBuffer(name: SoundName, game?: GameId): Promise<AudioBuffer> {
  const key = `${game}/${name}`;
  let buffer = buffers.get(key);
  if (!buffer) {
    buffer = render(name, game);
    buffers.set(key, buffer);
  }
  return buffer;
}

/** All games together would take up tens of megabytes. */
export function forgetOtherGames(game: GameId): void {
  for (const key of buffers.keys()) if (!key.startsWith(`${game}/`)) buffers.delete(key);
}

async function render(name: SoundName, game: GameId | undefined): Promise<AudioBuffer> {
  worker ??= startWorker();
  const request: RenderRequest = { id: ++requests, name, game };
  const samples = await new Promise<Float32Array<ArrayBuffer>>(resolve => {
    waiting.set(request.id, resolve);
    worker?.postMessage(request);
  });
  const buffer = new AudioBuffer({ length: samples.length, sampleRate });
  buffer.copyToChannel(samples, 0);
  return buffer;
}

function startWorker(): Worker {
  const started = new Worker(new URL('./render.worker.ts', import.meta.url), { type: 'module' });
  started.onmessage = ({ data }: MessageEvent<RenderAnswer>) => {
    waiting.get(data.id)?.(data.samples);
    waiting.delete(data.id);
  };
  return started;
}
