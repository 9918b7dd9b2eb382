import { type Signal, signal } from '@preact/signals';
import { type IDBPDatabase, openDB } from 'idb';
import type { Reader } from '../base/read';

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

type Change<T> = (current: T) => T;

/**
 * One value that survives a restart. Reading follows it like a signal. A change is a function from the stored
 * value to the next one and runs again inside the database's transaction, so that two open tabs lose nothing.
 */
export class Stored<T> {
  private readonly state: Signal<T>;
  /** Those that the database doesn't have yet. */
  private changes: Change<T>[] = [];

  constructor(
    readonly id: string,
    private readonly fallback: T,
    private readonly read: Reader<T>,
  ) {
    this.state = signal(this.readRaw(loaded.get(id)));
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

  update(change: Change<T>): void {
    this.state.value = change(this.state.peek());
    if (storageState.peek() === 'refused') return;
    this.changes.push(change);
    waiting.add(this as Stored<unknown>);
    void write();
  }

  receive(raw: unknown): void {
    this.state.value = this.merge(raw).value;
  }

  /** What the database holds, with the changes on top that it doesn't have yet. */
  merge(raw: unknown): { value: T; changes: number } {
    const value = this.changes.reduce((current, change) => change(current), this.readRaw(raw));
    return { value, changes: this.changes.length };
  }

  /** The oldest changes are in the database now. */
  settle(changes: number): void {
    this.changes.splice(0, changes);
  }

  private readRaw(raw: unknown): T {
    if (raw === undefined) return this.fallback;
    const value = this.read(raw);
    if (value !== undefined) return value;
    storageReports.report(`unreadable entry ${this.id}`);
    return this.fallback;
  }
}

const databaseName = 'vexaro';
const table = 'entries';
let database: IDBPDatabase | undefined;
let channel: BroadcastChannel | undefined;
let writing = false;
const loaded = new Map<string, unknown>();
const entries = new Map<string, Stored<unknown>>();
const waiting = new Set<Stored<unknown>>();

/** Names a value of the store. The same name gives the same entry. */
export function stored<T>(box: Box, key: string, fallback: T, read: Reader<T>): Stored<T> {
  const id = `${box}/${key}`;
  let entry = entries.get(id) as Stored<T> | undefined;
  if (!entry) {
    entry = new Stored(id, fallback, read);
    entries.set(id, entry as Stored<unknown>);
  }
  return entry;
}

/** Reads everything into memory. Never fails: without a database the app runs and keeps nothing. */
export async function openStore(): Promise<void> {
  try {
    database = await openDB(databaseName, 1, {
      upgrade(db, from) {
        if (from < 1) db.createObjectStore(table);
      },
      // A newer version of the app in another tab must not wait for this one.
      blocking: stopKeeping,
      // Some systems cut the connection of an app that was away for long.
      terminated() {
        database = undefined;
        void openStore();
      },
    });
    const snapshot = database.transaction(table).store;
    const [keys, values] = await Promise.all([snapshot.getAllKeys(), snapshot.getAll()]);
    keys.forEach((key, i) => {
      loaded.set(String(key), values[i]);
    });
    for (const entry of entries.values()) {
      if (loaded.has(entry.id)) entry.receive(loaded.get(entry.id));
    }
    listenToOtherTabs();
    storageState.value = 'kept';
    await write();
  } catch (error) {
    storageState.value = 'refused';
    storageReports.report('the local store did not open', error);
  }
}

function stopKeeping(): void {
  database?.close();
  database = undefined;
  storageState.value = 'refused';
}

function listenToOtherTabs(): void {
  if (channel || typeof BroadcastChannel === 'undefined') return;
  channel = new BroadcastChannel(databaseName);
  channel.onmessage = async ({ data }) => {
    for (const id of data as string[]) {
      const raw = await database?.get(table, id);
      loaded.set(id, raw);
      entries.get(id)?.receive(raw);
    }
  };
}

async function write(): Promise<void> {
  if (writing) return;
  writing = true;
  while (waiting.size > 0 && database) {
    const target = database;
    const batch = [...waiting];
    waiting.clear();
    try {
      await writeAll(target, batch);
      storageState.value = 'kept';
      channel?.postMessage(batch.map(entry => entry.id));
    } catch (error) {
      // They wait for the next change.
      for (const entry of batch) waiting.add(entry);
      if (target !== database) continue;
      storageState.value = 'full';
      storageReports.report('a change could not be written', error);
      break;
    }
  }
  writing = false;
}

/** All or nothing: a change that stayed would be made twice by the next try. */
async function writeAll(target: IDBPDatabase, batch: Stored<unknown>[]): Promise<void> {
  const transaction = target.transaction(table, 'readwrite');
  const written: [Stored<unknown>, number][] = [];
  try {
    for (const entry of batch) {
      const { value, changes } = entry.merge(await transaction.store.get(entry.id));
      await transaction.store.put(value, entry.id);
      written.push([entry, changes]);
    }
  } catch (error) {
    transaction.done.catch(() => {});
    try {
      transaction.abort();
    } catch {
      // It has ended by itself.
    }
    throw error;
  }
  await transaction.done;
  for (const [entry, changes] of written) entry.settle(changes);
}
