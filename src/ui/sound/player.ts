import type { GameId } from '../../games/catalogue';
import { recordError } from '../../monitoring/log';
import { soundBuffer } from './buffers';
import type { SoundName } from './recipes';

const voiceLimit = 30;
/** Milliseconds after which a sound no longer belongs to what caused it. */
const latest = 200;
const fade = 0.03;

interface Output {
  context: AudioContext;
  input: AudioNode;
}

/** `undefined` until the first touch, `null` where the device gives none. */
let output: Output | null | undefined;
const voices = new Set<Voice>();

function openOutput(): Output | null {
  if (typeof AudioContext === 'undefined') return null;
  try {
    // Where it is known, this obeys the mute switch and lets other music play on.
    const device = navigator as { audioSession?: { type: string } };
    if (device.audioSession) device.audioSession.type = 'ambient';
    const context = new AudioContext({ latencyHint: 'interactive' });
    // Keeps many sounds at once below the limit.
    const input = new DynamicsCompressorNode(context, { threshold: -12, knee: 12, ratio: 8, release: 0.15 });
    input.connect(context.destination);
    return { context, input };
  } catch (error) {
    recordError(error, 'the device gives no sound');
    return null;
  }
}

let isOpening = false;

/**
 * Browsers let sound begin only with a touch or a key. A phone call or a locked screen stops it again.
 * Opening the device can take long, so the first touch is answered first.
 */
export function wakeAudio(): void {
  if (output === undefined && !isOpening) {
    isOpening = true;
    const open = () => {
      output = openOutput();
      // Starts the maker of sounds before the next touch asks for one.
      if (output) soundBuffer('tap').catch(() => {});
    };
    if (typeof requestIdleCallback === 'undefined') open();
    else requestIdleCallback(open, { timeout: 1000 });
  }
  if (output && output.context.state !== 'running') output.context.resume().catch(() => {});
}

/** One sound that plays, or is about to. */
export class Voice {
  private volume: GainNode | undefined;
  private source: AudioBufferSourceNode | undefined;
  private hasEnded = false;

  constructor(name: SoundName, game?: GameId) {
    if (!output || voices.size >= voiceLimit) {
      this.hasEnded = true;
      return;
    }
    voices.add(this);
    setTimeout(() => !this.source && this.stop(), latest);
    this.begin(output, name, game).catch(error => {
      recordError(error, `sound ${name}`);
      this.stop();
    });
  }

  get isPlaying(): boolean {
    return !this.hasEnded;
  }

  private async begin({ context, input }: Output, name: SoundName, game?: GameId): Promise<void> {
    if (context.state !== 'running') await context.resume();
    const buffer = await soundBuffer(name, game);
    if (this.hasEnded) return;
    const loop = name === 'drawing';
    this.volume = new GainNode(context, { gain: loop ? 0 : 1 });
    this.volume.connect(input);
    if (loop) this.volume.gain.linearRampToValueAtTime(1, context.currentTime + fade);
    this.source = new AudioBufferSourceNode(context, { buffer, loop });
    this.source.connect(this.volume);
    this.source.onended = () => this.stop();
    this.source.start();
  }

  stop(): void {
    if (this.hasEnded) return;
    this.hasEnded = true;
    voices.delete(this);
    if (!this.source || !this.volume) return;
    const { currentTime } = this.source.context;
    this.volume.gain.setTargetAtTime(0, currentTime, fade / 4);
    this.source.stop(currentTime + fade);
  }
}

export function stopSounds(): void {
  for (const voice of voices) voice.stop();
}
