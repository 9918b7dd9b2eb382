import { isRightToLeft } from '../../data/languages';

/**
 * For the element around words of a game: they may be in another language than the app, which decides on capitals and
 * on the direction.
 */
export const writtenIn = (language: string) =>
  ({ lang: language, dir: isRightToLeft(language) ? 'rtl' : 'ltr' }) as const;

const joined = /[\u0590-\u109f\u1780-\u17ff\ufb1d-\ufefc]/;

/** Whether the letters of a text join or carry each other, so that none of them can be moved alone. */
export const isJoined = (text: string): boolean => joined.test(text);
