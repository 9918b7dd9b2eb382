import { type GameId, gameIds, perGame } from '../../base/games';
import { asBoolean, mapOf } from '../../base/read';
import type { Scope } from '../../base/scope';
import { stored } from '../../data/store';
import { logAnalyticsEvent } from '../../gateway/events';
import { forgetOtherGames, soundBuffer } from './buffers';
import { findDevice, sleepAudio, stopSounds, Voice, wakeAudio } from './player';
import type { GameSound, SoundName } from './recipes';

export { stopSounds };

const soundOn = stored('userInfoBox', 'settingsSoundOn', true, asBoolean);
const gameSoundsOn = stored('userInfoBox', 'gameLevelSoundsOn', {}, mapOf(gameIds, asBoolean));

/** The switch for all, and the one of each game. Reading them follows like a signal. */
export const soundSwitches = {
  get isOn(): boolean {
    return soundOn.value;
  },

  isGameOn(game: GameId): boolean {
    return gameSoundsOn.value[game] ?? true;
  },

  /** Sets every game's switch too. */
  toggleAll(): void {
    const isOn = !soundOn.peek();
    soundOn.set(isOn);
    gameSoundsOn.set(perGame(() => isOn));
    followSwitch(isOn);
    logAnalyticsEvent(isOn ? 'sound_on' : 'sound_off', { page: 'settings' });
  },

  toggleGame(game: GameId, page: 'game' | 'pause'): void {
    const isOn = !this.isGameOn(game);
    gameSoundsOn.update(switches => ({ ...switches, [game]: isOn }));
    followSwitch(isOn);
    logAnalyticsEvent(isOn ? 'sound_on' : 'sound_off', { page, game });
  },
};

/** The touch on a switch was over before sound was on. */
function followSwitch(isOn: boolean): void {
  if (isOn) wakeAudio();
  else stopSounds();
}

/** Who wants no sound keeps the device out of it. */
const isAnythingOn = () => soundOn.peek() || gameIds.some(game => soundSwitches.isGameOn(game));

/**
 * Plays a game's sound once, `step` notes higher on the common scale. A wrong answer silences everything else first.
 * Returns a way to end it early.
 */
export function playSound(game: GameId, name: GameSound, step = 0): () => void {
  if (!soundSwitches.isGameOn(game)) return () => {};
  if (name === 'wrong') stopSounds();
  const voice = new Voice(name, game, step);
  return () => voice.stop();
}

/** Plays a sound of the app itself, such as a celebration's. */
export function playAppSound(name: GameSound): void {
  if (soundOn.peek()) void new Voice(name);
}

/** Makes some ahead, so that they come in time. */
export function prepareAppSounds(...names: GameSound[]): void {
  if (typeof AudioContext === 'undefined' || !soundOn.peek()) return;
  for (const name of names) soundBuffer(name).catch(() => {});
}

/** Played by the frame around the games. */
export const frameSounds = ['coin', 'levelComplete'] as const;

/** Makes a game's sounds ahead, so that the first of each comes in time. */
export function prepareSounds(game: GameId, names: readonly SoundName[]): void {
  if (typeof AudioContext === 'undefined' || !soundSwitches.isGameOn(game)) return;
  forgetOtherGames(game);
  for (const name of [...names, ...frameSounds]) soundBuffer(name, game).catch(() => {});
}

/** Lets sound begin with the first touch, and again after a call or a locked screen. */
export function followTouchesForSound(scope: Scope): void {
  void findDevice();
  for (const type of ['pointerdown', 'pointerup', 'keydown']) {
    scope.listen(window, type, () => isAnythingOn() && wakeAudio(), { capture: true, passive: true });
  }
  scope.listen(document, 'visibilitychange', () => document.hidden && sleepAudio());
}
