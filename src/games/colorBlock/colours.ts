import { type TextKey, t } from '../../data/texts';

const palette = [
  ['colorRed', '#f11244'],
  ['colorBlue', '#04b8ff'],
  ['colorGreen', '#84e400'],
  ['colorOrange', '#ff7904'],
  ['colorPink', '#f620f6'],
] as const satisfies readonly (readonly [TextKey, string])[];

const entry = (colour: number) => palette[colour] ?? palette[4];

export const blockColorRgb = (colour: number): string => entry(colour)[1];
export const blockColorName = (colour: number): string => t(entry(colour)[0]);
