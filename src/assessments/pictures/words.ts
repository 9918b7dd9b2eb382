import { capitalise } from '../../base/capitalise';
import { localizedDigits, type TextKey, t } from '../../data/texts';

type WordOf<Key> = Key extends `figure${infer Name}` ? Uncapitalize<Name> : never;
/** The few words that lists of what is drawn are made of, in place of sentences that every language builds anew. */
export type Word = WordOf<TextKey>;

export const word = (name: Word): string => t(`figure${capitalise(name)}` as TextKey);
export const number = (value: number): string => localizedDigits(String(value));
export const degrees = (value: number): string => `${number(value)}°`;
