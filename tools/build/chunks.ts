import { dirname } from 'node:path';
import type { Rolldown } from 'vite';

type Modules = Parameters<Rolldown.CodeSplittingNameFunction>[1];

/** What a new user sees first: the folder `onboarding/flows/survey2`. */
export const firstView = 'onboarding-flows-survey2';

/** The folders of what a known user sees first. It doesn’t wait for what only other pages share. */
const home = ['app', 'app-shell', 'roadmap-path'];

/** What the first island shares with others comes with it. What only others share does not. */
const islands = 'roadmap-art-islands';

/** Pages that hardly anybody opens: that they use something is no reason for others to wait for it. */
const seldom = /\/src\/(?:app\/)?(testers|news)\//;

/** The second page of the greeting shows some: they wait for nothing but what they are drawn with. */
const gamePictures = 'ui-art-games-pictures';

/** What is said of each game, which their pictures ask as well: they wait for no more, such as for all levels to be read. */
const details = 'details';
const isOfDetails = /\/src\/(config\/gameUi|games\/(\w+\/)?details)\.ts/;
const isOfLevels = /\/src\/config\/level/;

/** What a new user sees next. */
export const secondView = [gamePictures, details];

/**
 * Which file a module goes into, so that what is used together is fetched together. Modules of one folder that are
 * fetched when they are needed, like the pictures of one kind, share a file with all that only they use. What
 * several folders use stands in the file of the folder around them.
 */
export function chunkOf(id: string, modules: Modules): string {
  const folders = new Set<string>();
  const users = new Set([id]);
  for (const user of users) {
    if (seldom.test(user)) continue;
    const { isEntry, dynamicImporters, importers } = modules.getModuleInfo(user)!;
    if (isEntry) return 'first';
    if (dynamicImporters.length > 0) folders.add(folderOf(user));
    for (const importer of importers) users.add(importer);
  }
  if (folders.has(firstView)) {
    if ([...folders].some(folder => !folder.startsWith('onboarding-'))) return 'first';
    // Whether other onboardings use it too changes nothing for those who meet this one.
    return folderOf(id).startsWith(firstView) ? firstView : 'onboarding-engine';
  }
  if (isOfDetails.test(id)) return details;
  if (isOfLevels.test(id)) return 'levels';
  if (folders.has(gamePictures)) return gamePictures;
  if (folders.size === 0) return id.match(seldom)?.[1] ?? 'testers';
  // Onboardings show something of everything, which moves nothing away from those who use it every day.
  const daily = [...folders].filter(folder => !folder.startsWith('onboarding-'));
  const around = (daily.length > 0 ? daily : [...folders]).reduce(commonStart);
  // The map shows something of each island, which is no reason for home to wait for all of them.
  const [island] = id.match(/roadmap\/art\/islands\/\w+(?=\/)/) ?? [];
  if (island && around === 'roadmap') return `${island.replaceAll('/', '-')}-landmarks`;
  if (around === islands && !folders.has(`${islands}-iceLand`)) return `${islands}-later`;
  // Pictures of things have a set of their own, which every game's scene needs.
  if (!around && id.startsWith('~icons/')) return folderOf(id);
  if (!around.includes('-') && home.some(folder => folders.has(folder))) return 'home';
  return around || (folders.has('ui-sound') ? 'sound' : 'shared');
}

/** Of all costumes a page shows one or two, and of all ad networks a build has one: each is a folder to itself. */
const isAlone = (id: string) => /\/(costumes|ads\/networks)\//.test(id);

function folderOf(id: string): string {
  const folder = isAlone(id) ? id.replace(/\.\w+$/, '') : dirname(id);
  return folder.split('/src/').at(-1)!.replace(/^~/, '').replaceAll('/', '-');
}

function commonStart(one: string, other: string): string {
  const [parts, others] = [one.split('-'), other.split('-')];
  const end = parts.findIndex((part, i) => part !== others[i]);
  return (end < 0 ? parts : parts.slice(0, end)).join('-');
}
