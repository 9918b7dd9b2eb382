import type { Day } from '../base/clock';
import type { GameId } from '../base/games';
import { change, type Entries } from './store';

/** A finished level or test, as all that count it see it. */
export interface Win {
  /** Missing where a test was finished. */
  readonly game?: GameId;
  readonly time: number;
  readonly day: Day;
}

/**
 * What a feature adds to every win: it reads and sets entries and does nothing else, since it may run twice. Its answer
 * tells what came of this win.
 */
export type WinEffect<T = unknown> = (entries: Entries, win: Win) => T;

export class WinChanges {
  constructor(private readonly answers: ReadonlyMap<WinEffect, unknown>) {}

  /** What came of the win for one feature; undefined where it doesn't count wins in this app. */
  of<T>(effect: WinEffect<T>): T | undefined {
    return this.answers.get(effect) as T | undefined;
  }
}

let effects: readonly WinEffect[] = [];

/** Says who counts wins, in order. */
export function setWinEffects(inOrder: readonly WinEffect[]): void {
  effects = inOrder;
}

/** The one place that learns of a win: what it earned and all that follows from it are kept together, or not at all. */
export function recordWin(win: Win, record: (entries: Entries) => void): Promise<WinChanges> {
  return change(entries => {
    record(entries);
    return new WinChanges(new Map(effects.map(effect => [effect, effect(entries, win)])));
  });
}
