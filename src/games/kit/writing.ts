import { isRightToLeft } from '../../data/languages';

/**
 * For the element around words of a game: they may be in another language than the app, which decides on capitals and
 * on the direction.
 */
export const writtenIn = (language: string) =>
  ({ lang: language, dir: isRightToLeft(language) ? 'rtl' : 'ltr' }) as const;
