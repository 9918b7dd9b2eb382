import type { Day } from '../base/clock';
import { asText } from '../base/read';
import type { Entries, Read } from '../data/store';
import { keepDay } from '../today/plan';
import { levels } from './levels';
import type { CopyPart } from './part';
import { path } from './path';
import { plan } from './plan';
import { streak } from './streak';

/**
 * All that may ever go into a copy. Tests, health, names, pictures and whatever somebody has answered belong to nobody
 * else and stay on the device. The path comes first: the others look at it.
 */
const parts = { path, levels, streak, plan } as const satisfies Record<string, CopyPart<unknown>>;

/** The user's progress as plain data. */
export type Copy = Readonly<Record<string, unknown>>;

export const writeCopy = (read: Read, day: Day): Copy => ({
  app: __APP_VERSION__,
  ...Object.fromEntries(Object.entries(parts).map(([name, part]) => [name, part.write(read, day)])),
});

/** The version of the app that has written a copy. A newer one may know of games that this one would lose. */
export const versionOf = (copy: Copy): string => asText(copy.app) ?? '';

/** Adds a copy to what is here. A part that can't be read costs only itself. */
export function joinCopy(entries: Entries, copy: Copy, day: Day): void {
  for (const [name, part] of Object.entries<CopyPart<unknown>>(parts)) {
    const theirs = part.read(copy[name]);
    if (theirs !== undefined) part.join(entries, theirs, day);
  }
  // Wins of two devices may have completed a day.
  keepDay(entries, { day });
}
