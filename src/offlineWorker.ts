import { speakForApp } from './notifications/worker';

/** The addresses of what the build has packed. */
export interface OfflineCopy {
  app: string;
  languages: Record<string, string>;
  /** Those that aren't text and come one by one. */
  files: readonly string[];
}

export type PackedFile = readonly [path: string, type: string, text: string];

/** What a page tells its worker. */
export type Order = { task: 'takeOver' } | { task: 'keepLanguage'; language: string };

declare const __OFFLINE_COPY__: OfflineCopy;
declare const self: ServiceWorkerGlobalScope;

const copy = __OFFLINE_COPY__;
const family = 'vexaro ';
const version = family + copy.app;
const own = caches.open(version);
// Whoever needs it learns of a failure. Most can do without.
own.catch(() => {});

self.addEventListener('install', event => event.waitUntil(install()));
self.addEventListener('activate', event => event.waitUntil(Promise.all([self.clients.claim(), forgetOld()])));

self.addEventListener('message', event => {
  const order = event.data as Order;
  if (order.task === 'takeOver') void self.skipWaiting();
  else event.waitUntil(keepLanguage(order.language));
});

self.addEventListener('fetch', event => {
  const { method, mode, url } = event.request;
  const { origin, pathname } = new URL(url);
  // The configuration is fetched anew at each start; the app keeps the last one itself.
  if (method !== 'GET' || origin !== self.location.origin || pathname.startsWith('/lumora/')) return;
  // Pages have addresses but no files.
  const isPage = mode === 'navigate' && !/\.\w+$/.test(pathname);
  event.respondWith(answer(event.request, isPage ? '/index.html' : pathname));
});

speakForApp();

/** From this version's files; a page that is still of the version before finds its own too. */
async function answer(request: Request, path: string): Promise<Response> {
  const keptFile = async () => (await (await own).match(path)) ?? caches.match(path);
  // Some browsers lose the connection to what they keep. The app then comes from the network.
  return (await keptFile().catch(() => undefined)) ?? fetch(request);
}

async function install(): Promise<void> {
  // Whatever languages the version before has kept are in use.
  const keepAgain = async (language: string) => {
    if (await caches.match(markOf(language))) await keepLanguage(language);
  };
  try {
    const cache = await own;
    const languages = Object.keys(copy.languages).map(keepAgain);
    await Promise.all([unpack(copy.app), cache.addAll(copy.files), ...languages]);
  } catch (error) {
    await caches.delete(version);
    throw error;
  }
}

/** Stands in the cache once all files of a language do. */
const markOf = (language: string) => `/kept/${language}`;

async function keepLanguage(language: string): Promise<void> {
  const cache = await own;
  const pack = copy.languages[language];
  if (!pack || (await cache.match(markOf(language)))) return;
  await unpack(pack);
  await cache.put(markOf(language), new Response());
}

async function unpack(pack: string): Promise<void> {
  const [cache, packed] = await Promise.all([own, fetch(pack)]);
  if (!packed.ok) throw new Error(`${pack}: ${packed.status}`);
  const files: PackedFile[] = await packed.json();
  await Promise.all(
    files.map(([path, type, text]) =>
      cache.put(path, new Response(text, { headers: { 'content-type': type } })),
    ),
  );
}

/** A page with a game on it stays on the version before until it is done. */
async function forgetOld(): Promise<void> {
  const versions = (await caches.keys()).filter(name => name.startsWith(family));
  await Promise.all(versions.slice(0, -2).map(name => caches.delete(name)));
}
