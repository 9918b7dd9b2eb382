declare const __APP_VERSION__: string;
/** The languages that have a file of texts. */
declare const __TRANSLATIONS__: readonly string[];
/** The languages, without their region, that tests are translated to. */
declare const __TEST_LANGUAGES__: readonly string[];
/** The English words of the first page, and a font with their letters alone. Undefined where a build greets in another way. */
declare const __GREETING__: { words: Readonly<Record<string, string>>; letters: string } | undefined;
/** Asked for by the page's first lines. Who has been here before has a store, unless nothing may be kept. */
declare const stores: Promise<readonly IDBDatabaseInfo[]>;
/** The scripts and styles that only a new user's first view needs. */
declare const __FIRST_VIEW__: readonly string[];
/** The scripts that their second page needs besides. */
declare const __SECOND_VIEW__: readonly string[];
declare module 'subset-font';

/* Newer than some of the browsers that the app runs in. */
interface Uint8ArrayConstructor {
  fromBase64?(text: string): Uint8Array<ArrayBuffer>;
}

/* Browsers that wake an app in the background. The compiler doesn't know of it yet. */
declare class PeriodicSyncManager {
  register(tag: string, options: { minInterval: number }): Promise<void>;
  unregister(tag: string): Promise<void>;
}
interface ServiceWorkerRegistration {
  readonly periodicSync: PeriodicSyncManager;
}
interface ServiceWorkerGlobalScopeEventMap {
  periodicsync: ExtendableEvent;
}
