// Stands in the page itself: of all that the first view needs, only the texts depend on who opens it.
import { deviceLanguage, textsFile } from '../data/languages';

const link = document.createElement('link');
Object.assign(link, {
  rel: 'preload',
  as: 'fetch',
  crossOrigin: 'anonymous',
  href: textsFile(deviceLanguage()),
});
document.head.append(link);
