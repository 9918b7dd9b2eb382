import { today } from '../base/clock';
import { seedOf } from '../base/random';
import { asCount, asText } from '../base/read';
import type { Scope } from '../base/scope';
import { isVersionBelow } from '../base/version';
import { change, type Entries, live } from '../data/store';
import { type Answer, ask } from '../gateway/client';
import { type CopyLink, openedLink } from '../gateway/link';
import { type KeptCopy, keptCopy } from './kept';
import { type Copy, joinCopy, versionOf, writeCopy } from './parts';
import { nameOf, newSecret, seal, unseal } from './seal';

const path = '/copy/android';

/** Stands in the place of a copy that somebody no longer shares: for all who do, that is the end of it. */
const ended: Copy = { isEnded: true };
const isEnded = (copy: Copy | undefined) => copy?.isEnded === true;

const write = async (secret: string, version: number, copy: Copy): Promise<Answer> =>
  ask({ path, body: { name: await nameOf(secret), version, copy: await seal(copy, secret) } });

/**
 * Brings the copy up to date. Who writes names the version that they know; where the gateway has another, it keeps that
 * and tells it, and both are joined before the next try.
 */
async function save(isAskedFor: boolean): Promise<boolean> {
  for (let tries = 0; tries < 3; tries++) {
    const kept = keptCopy().peek();
    if (!kept) return false;
    const copy = writeCopy(live, today.peek());
    const mark = seedOf(JSON.stringify(copy));
    if (mark === kept.mark && !isAskedFor) return true;
    const answer = await write(kept.secret, kept.version, copy);
    const version = answer.isTaken ? asCount(answer.body.version) : undefined;
    if (!answer.isTaken || version === undefined) return false;
    const isKept = answer.body.isKept === true;
    const theirs = await unseal(asText(answer.body.copy) ?? '', kept.secret);
    if (isEnded(theirs)) {
      keptCopy().set(undefined);
      return false;
    }
    // This version of the app would lose what only a newer one knows.
    if (theirs && isVersionBelow(__APP_VERSION__, versionOf(theirs))) return false;
    await change(entries => {
      if (theirs) joinCopy(entries, theirs, today.peek());
      entries.set(keptCopy(), { ...kept, version, mark: isKept ? mark : kept.mark });
    });
    if (isKept) return true;
  }
  return false;
}

let saving: Promise<unknown> = Promise.resolve();

/** One after the other. `isAskedFor` also writes what should be there already. */
function saveCopy(isAskedFor = false): Promise<boolean> {
  const saved = saving.then(() => save(isAskedFor)).catch(() => false);
  saving = saved;
  return saved;
}

/** The first write finds out what the gateway has. */
const newCopy = (secret: string): KeptCopy => ({ secret, version: 0, mark: 0 });

/** The link that brings the copy to another device; none while the gateway doesn't have it. */
export async function linkToCopy(): Promise<string | undefined> {
  const first = newCopy(newSecret());
  keptCopy().update(kept => kept ?? first);
  if (await saveCopy(true)) return `${location.origin}/#copy=${keptCopy().peek()!.secret}`;
  // The one that was here has been ended elsewhere.
  return keptCopy().peek() ? undefined : linkToCopy();
}

/** From now on this device goes on alone. The others do so too, once they hear of it. */
export function endSharing(): Promise<void> {
  const end = saving.then(async () => {
    const kept = keptCopy().peek();
    if (!kept) return;
    keptCopy().set(undefined);
    let { version } = kept;
    for (let tries = 0; tries < 3; tries++) {
      const answer = await write(kept.secret, version, ended);
      if (!answer.isTaken || answer.body.isKept) return;
      version = asCount(answer.body.version) ?? version;
    }
  });
  saving = end.catch(() => {});
  return end;
}

export interface FoundCopy {
  readonly secret: string;
  readonly copy: Copy;
}

/** What a link leads to. One that is `invalid` won't lead anywhere later either. */
export async function findCopy(link: CopyLink): Promise<FoundCopy | 'offline' | 'invalid'> {
  const secret = link.secret || (await secretFor(link.token));
  if (secret === 'offline' || secret === 'invalid') return secret;
  const answer = await ask({ path, body: { name: await nameOf(secret) } });
  const text = answer.isTaken ? asText(answer.body.copy) : undefined;
  if (!text) return failureOf(answer);
  const copy = await unseal(text, secret);
  return copy && !isEnded(copy) ? { secret, copy } : 'invalid';
}

/** The gateway gives it once. */
async function secretFor(token: string): Promise<string> {
  const answer = await ask({ path: '/link/android', body: { token } });
  const secret = answer.isTaken ? asText(answer.body.secret) : undefined;
  if (!secret) return failureOf(answer);
  openedLink().set({ secret, token });
  return secret;
}

/** An answer without sense comes from somebody in between, such as a hotel. */
const failureOf = (answer: Answer) => (answer.isTaken || answer.cause !== 'refused' ? 'offline' : 'invalid');

/** Joins a copy with what is here. From then on this device writes it too, unless it has one of its own. */
export const takeOver = ({ secret, copy }: FoundCopy, follow: (entries: Entries) => void) =>
  change(entries => {
    joinCopy(entries, copy, today.peek());
    entries.set(keptCopy(), entries.get(keptCopy()) ?? newCopy(secret));
    follow(entries);
  });

const pause = 5 * 60_000;

/** Writes when the app is left, and now and then while it is played for long. */
export function followProgress(scope: Scope): void {
  scope.every(pause, () => void saveCopy());
  scope.listen(document, 'visibilitychange', () => {
    if (document.hidden) void saveCopy();
  });
}
