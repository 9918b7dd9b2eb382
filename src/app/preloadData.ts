// Stands in the page itself: a new user's first view waits for the texts of their language and the configuration.
import { configAddress } from '../config/address';
import { deviceLanguage, textsFile } from '../data/languages';

const served = [textsFile(deviceLanguage()), configAddress];
for (const href of served) {
  if (!href) continue;
  const link = document.createElement('link');
  Object.assign(link, { rel: 'preload', as: 'fetch', crossOrigin: 'anonymous', href });
  document.head.append(link);
}
