// Stands in the page itself: a new user's first view waits for the texts of their language and the configuration.
import { servedAddress } from '../config/address';
import { deviceLanguage, textsFile } from '../data/languages';

for (const href of [textsFile(deviceLanguage()), servedAddress]) {
  const link = document.createElement('link');
  Object.assign(link, { rel: 'preload', as: 'fetch', crossOrigin: 'anonymous', href });
  document.head.append(link);
}
