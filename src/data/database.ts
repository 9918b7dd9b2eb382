import { type IDBPDatabase, openDB } from 'idb';

/** The entries inside a transaction. */
export interface KeptEntries {
  get(id: string): Promise<unknown>;
  put(value: unknown, id: string): Promise<unknown>;
}

const databaseName = 'vexaro';
const table = 'entries';
let connection: IDBPDatabase | undefined;
/** Once another tab runs a newer version of the app, this one must let go of the database for good. */
let isGivenUp = false;

/** Told when this tab may keep nothing any more. */
export const databaseEvents = { onGivenUp: () => {} };

async function connect(): Promise<IDBPDatabase> {
  if (isGivenUp) throw new Error('a newer version of the app has the database');
  connection ??= await openDB(databaseName, 1, {
    upgrade(db, from) {
      if (from < 1) db.createObjectStore(table);
    },
    blocking() {
      isGivenUp = true;
      connection?.close();
      databaseEvents.onGivenUp();
    },
    // Some systems cut the connection of an app that was away for long. The next use opens another.
    terminated() {
      connection = undefined;
    },
  });
  return connection;
}

export async function readEverything(): Promise<Map<string, unknown>> {
  const { store } = (await connect()).transaction(table);
  const [keys, values] = await Promise.all([store.getAllKeys(), store.getAll()]);
  return new Map(keys.map((key, i) => [String(key), values[i]]));
}

export async function readEntries(ids: readonly string[]): Promise<Map<string, unknown>> {
  const { store } = (await connect()).transaction(table);
  return new Map(await Promise.all(ids.map(async id => [id, await store.get(id)] as const)));
}

/** All that `work` writes is kept, or nothing of it. */
export async function transact<T>(work: (entries: KeptEntries) => Promise<T>): Promise<T> {
  const transaction = (await connect()).transaction(table, 'readwrite');
  try {
    const answer = await work(transaction.store);
    await transaction.done;
    return answer;
  } catch (error) {
    transaction.done.catch(() => {});
    try {
      transaction.abort();
    } catch {
      // It has ended by itself.
    }
    throw error;
  }
}

/** Tells the app's other tabs which entries have changed, and hears it from them. */
export function listenToOtherTabs(onChange: (ids: string[]) => void): (ids: string[]) => void {
  if (typeof BroadcastChannel === 'undefined') return () => {};
  const channel = new BroadcastChannel(databaseName);
  channel.onmessage = ({ data }) => onChange(data as string[]);
  return ids => channel.postMessage(ids);
}
