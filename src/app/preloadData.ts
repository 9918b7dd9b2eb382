// Stands in the page itself: a new user's first view waits for its scripts, the texts of their language and the
// configuration.
import { servedAddress } from '../config/address';
import { deviceLanguage, textsFile } from '../data/languages';

for (const href of [textsFile(deviceLanguage()), servedAddress]) {
  const link = document.createElement('link');
  Object.assign(link, { rel: 'preload', as: 'fetch', crossOrigin: 'anonymous', href });
  document.head.append(link);
}

// Who has been here before has a store, and needs other scripts.
void indexedDB.databases().then(stores => {
  if (stores.length > 0) return;
  for (const href of __FIRST_VIEW__) {
    const link = document.createElement('link');
    Object.assign(link, { rel: 'modulepreload', href });
    document.head.append(link);
  }
});
