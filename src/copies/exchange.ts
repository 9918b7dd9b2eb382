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

/**
 * What stands in the place of a copy that is no longer written: the secret of the one that goes on, or nothing where
 * somebody has ended it. All who share it find that there.
 */
const successorOf = (copy: Copy | undefined): string | undefined => asText(copy?.successor);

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
    const successor = successorOf(theirs);
    if (successor !== undefined) {
      keptCopy().set(successor ? newCopy(successor) : undefined);
      continue;
    }
    // This version of the app would lose what only a newer one knows.
    if (theirs && isVersionBelow(__APP_VERSION__, versionOf(theirs))) return false;
    await change(entries => {
      if (theirs) joinCopy(entries, theirs, today.peek());
      // A link may have been opened meanwhile.
      if (entries.get(keptCopy())?.secret !== kept.secret) return;
      entries.set(keptCopy(), { ...kept, version, mark: isKept ? mark : kept.mark });
    });
    if (isKept) return true;
  }
  return false;
}

let writing: Promise<unknown> = Promise.resolve();

/** One after the other. Tells whether it worked. */
function inTurn(task: () => Promise<boolean>): Promise<boolean> {
  const done = writing.then(task).catch(() => false);
  writing = done;
  return done;
}

/** `isAskedFor` also writes what should be there already. */
const saveCopy = (isAskedFor = false): Promise<boolean> => inTurn(() => save(isAskedFor));

async function replaceCopy({ secret, version }: KeptCopy, successor = ''): Promise<boolean> {
  for (let tries = 0, known = version; tries < 3; tries++) {
    const answer = await write(secret, known, { successor });
    if (!answer.isTaken || answer.body.isKept) return answer.isTaken;
    known = asCount(answer.body.version) ?? known;
  }
  return false;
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
export const endSharing = (): Promise<boolean> =>
  inTurn(async () => {
    const kept = keptCopy().peek();
    keptCopy().set(undefined);
    return kept !== undefined && replaceCopy(kept);
  });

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
  const successor = successorOf(copy);
  // Of the two, the secret that comes first goes on. Anybody can write a copy that leads round in a circle.
  if (successor && successor < secret) return findCopy({ secret: successor, token: '' });
  return copy && successor === undefined ? { secret, copy } : 'invalid';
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

/**
 * Joins a copy with what is here. From then on this device writes it too. Where it has shared another one already, the one
 * goes on whose secret comes first, for all devices, and in whatever order they open each other's links.
 */
export async function takeOver(
  { secret, copy }: FoundCopy,
  follow: (entries: Entries) => void,
): Promise<void> {
  const own = keptCopy().peek();
  const opened = own?.secret === secret ? own : newCopy(secret);
  const [next, left] = own && own.secret < secret ? [own, opened] : [opened, own];
  await change(entries => {
    joinCopy(entries, copy, today.peek());
    entries.set(keptCopy(), next);
    follow(entries);
  });
  if (left && left.secret !== next.secret) void inTurn(() => replaceCopy(left, next.secret));
}

const pause = 5 * 60_000;

/** Writes when the app is left, and now and then while it is played for long. */
export function followProgress(scope: Scope): void {
  scope.every(pause, () => void saveCopy());
  scope.listen(document, 'visibilitychange', () => {
    if (document.hidden) void saveCopy();
  });
}
