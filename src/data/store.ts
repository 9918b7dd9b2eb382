import { batch, type Signal, signal } from '@preact/signals';
import type { Reader } from '../base/read';
import {
  databaseEvents,
  type KeptEntries,
  listenToOtherTabs,
  readEntries,
  readEverything,
  transact,
} from './database';

export type Box =
  | 'userInfoBox'
  | 'adServiceBox'
  | 'streakBox'
  | 'prBox'
  | 'roadmapBundleJsonBox'
  | 'roadmapInfoBox'
  | 'vimzoInfoBox'
  | 'levelDataBox'
  | 'hwBox'
  | 'iamsBox'
  | 'leaderboardBox'
  | 'dailyTaskBox'
  | 'platformBox';

/** `full`: the last change could not be written and waits. `refused`: nothing is kept in this window. */
export type StorageState = 'opening' | 'kept' | 'full' | 'refused';
export const storageState = signal<StorageState>('opening');

/** Told of entries that could not be read, and of failed writes. */
export const storageReports: { report: (message: string, error?: unknown) => void } = {
  report: (message, error) => console.warn(message, error),
};

/** The entries as a change finds them. What it sets, it and later changes see. */
export interface Entries {
  get<T>(entry: Stored<T>): T;
  set<T>(entry: Stored<T>, value: T): void;
}

/** One value that survives a restart. Reading follows it like a signal. */
export class Stored<T> {
  readonly state: Signal<T>;

  constructor(
    readonly id: string,
    private readonly fallback: T,
    private readonly read: Reader<T>,
  ) {
    this.state = signal(this.readRaw(kept.get(id)));
  }

  get value(): T {
    return this.state.value;
  }

  peek(): T {
    return this.state.peek();
  }

  set(value: T): void {
    this.update(() => value);
  }

  update(next: (current: T) => T): void {
    void change(entries => entries.set(this, next(entries.get(this))));
  }

  readRaw(raw: unknown): T {
    if (raw === undefined) return this.fallback;
    const value = this.read(raw);
    if (value !== undefined) return value;
    storageReports.report(`unreadable entry ${this.id}`);
    return this.fallback;
  }
}

/** Reads an entry, live or within a change. */
export type Read = <T>(entry: Stored<T>) => T;
export const live: Read = entry => entry.value;
export const within =
  (entries: Entries): Read =>
  entry =>
    entries.get(entry);

type AnyEntry = Stored<unknown>;

interface Change {
  make: (entries: Entries) => unknown;
  /** What it has read so far: the database gives it all at once. */
  reads: Iterable<AnyEntry>;
  answer: unknown;
  settle: (answer: unknown) => void;
}

/** What the database held when it was last read or written. */
const kept = new Map<string, unknown>();
const entries = new Map<string, AnyEntry>();
/** Those that the database doesn't have yet, oldest first. */
const waiting: Change[] = [];
/**
 * What changes have touched since this tab last heard from another. They may have built on what it had not heard of yet,
 * and come to something else than it shows.
 */
const unsure = new Set<string>();
let isOpen = false;
let isWriting = false;
let tellOtherTabs: ((ids: string[]) => void) | undefined;

/** Names a value of the store. The same name gives the same entry. */
export function stored<T>(box: Box, key: string, fallback: T, read: Reader<T>): Stored<T> {
  const id = `${box}/${key}`;
  const known = entries.get(id) as Stored<T> | undefined;
  if (known) return known;
  const entry = new Stored(id, fallback, read);
  entries.set(id, entry as AnyEntry);
  return entry;
}

/**
 * Changes any number of entries at once: all of it is kept, or nothing. `make` runs now, on what is in memory, and
 * again inside the database's transaction, on what other tabs have made of it. So it does nothing else than read and
 * set entries, and looks whether what it adds is there already.
 *
 * Settles with the answer of the run that was kept; where nothing can be kept now, with that of the first run.
 */
export function change<T>(make: (entries: Entries) => T): Promise<T> {
  const draft = new Draft(entry => entry.peek());
  const answer = make(draft);
  show(draft);
  if (storageState.peek() === 'refused') return Promise.resolve(answer);
  return new Promise(resolve => {
    const settle = resolve as Change['settle'];
    waiting.push({ make, reads: draft.read, answer, settle });
    // Nobody waits for a database that hasn't opened yet.
    if (isOpen) void write();
    else settle(answer);
  });
}

/** Reads everything into memory. Never fails: without a database the app runs and keeps nothing. */
export async function openStore(): Promise<void> {
  databaseEvents.onGivenUp = giveUp;
  // Before it reads, so that nothing is missed in between.
  tellOtherTabs ??= listenToOtherTabs(ids => void followOtherTab(ids));
  try {
    remember(await readEverything());
  } catch (error) {
    giveUp();
    storageReports.report('the local store did not open', error);
    return;
  }
  isOpen = true;
  storageState.value = 'kept';
  bringIn(entries.keys());
  await write();
}

function giveUp(): void {
  storageState.value = 'refused';
  for (const { settle, answer } of waiting.splice(0)) settle(answer);
}

async function followOtherTab(ids: string[]): Promise<void> {
  if (storageState.peek() === 'refused') return;
  try {
    remember(await readEntries(ids));
    bringIn([...ids, ...unsure]);
    unsure.clear();
  } catch (error) {
    storageReports.report('what another tab has changed could not be read', error);
  }
}

function remember(found: ReadonlyMap<string, unknown>): void {
  for (const [id, value] of found) kept.set(id, value);
}

/** Shows what the database holds, with the changes on top that it doesn't have yet. */
function bringIn(ids: Iterable<string>): void {
  const draft = new Draft(entry => entry.readRaw(kept.get(entry.id)));
  for (const each of waiting) attempt(each, draft);
  for (const id of ids) {
    const entry = entries.get(id);
    if (entry) draft.written.add(entry);
  }
  show(draft);
}

/** What is changed in one turn of the event loop is written together. */
async function write(): Promise<void> {
  if (isWriting || !isOpen) return;
  isWriting = true;
  await null;
  while (waiting.length > 0) {
    const changes = [...waiting];
    try {
      const { answers, written } = await transact(store => makeAll(changes, store));
      waiting.splice(0, changes.length);
      remember(written);
      for (const id of written.keys()) unsure.add(id);
      for (const { reads } of changes) for (const { id } of reads) unsure.add(id);
      storageState.value = 'kept';
      if (written.size > 0) tellOtherTabs?.([...written.keys()]);
      changes.forEach(({ settle }, i) => {
        settle(answers[i]);
      });
    } catch (error) {
      // They wait for the next change.
      if (storageState.peek() !== 'refused') storageState.value = 'full';
      storageReports.report('a change could not be written', error);
      for (const { settle, answer } of changes) settle(answer);
      break;
    }
  }
  isWriting = false;
}

async function makeAll(changes: readonly Change[], store: KeptEntries) {
  const found = new Map<AnyEntry, unknown>();
  const find = async (entry: AnyEntry) => {
    found.set(entry, entry.readRaw(await store.get(entry.id)));
  };
  await Promise.all(Array.from(new Set(changes.flatMap(({ reads }) => [...reads])), find));
  for (;;) {
    const draft = new Draft(entry => {
      if (!found.has(entry)) throw new Unread(entry);
      return found.get(entry);
    });
    try {
      const answers = changes.map(each => attempt(each, draft));
      const written = new Map(Array.from(draft.written, entry => [entry.id, draft.get(entry)]));
      for (const [id, value] of written) await store.put(value, id);
      return { answers, written };
    } catch (error) {
      // On what it finds here, a change can go another way than it did in memory.
      if (!(error instanceof Unread)) throw error;
      await find(error.entry);
    }
  }
}

/** A change that fails on what it finds costs only itself. */
function attempt({ make, answer }: Change, draft: Draft): unknown {
  const own = new Draft(entry => draft.get(entry));
  try {
    const newAnswer = make(own);
    for (const entry of own.written) draft.set(entry, own.get(entry));
    return newAnswer;
  } catch (error) {
    if (error instanceof Unread) throw error;
    storageReports.report('a change does not fit what is stored', error);
    return answer;
  }
}

class Draft implements Entries {
  readonly written = new Set<AnyEntry>();
  private readonly values = new Map<AnyEntry, unknown>();

  constructor(private readonly find: (entry: AnyEntry) => unknown) {}

  get read(): Iterable<AnyEntry> {
    return this.values.keys();
  }

  get<T>(entry: Stored<T>): T {
    const any = entry as AnyEntry;
    if (!this.values.has(any)) this.values.set(any, this.find(any));
    return this.values.get(any) as T;
  }

  set<T>(entry: Stored<T>, value: T): void {
    if (Object.is(this.get(entry), value)) return;
    this.values.set(entry as AnyEntry, value);
    this.written.add(entry as AnyEntry);
  }
}

class Unread extends Error {
  constructor(readonly entry: AnyEntry) {
    super(`${entry.id} is not read yet`);
  }
}

function show(draft: Draft): void {
  batch(() => {
    for (const entry of draft.written) entry.state.value = draft.get(entry);
  });
}
