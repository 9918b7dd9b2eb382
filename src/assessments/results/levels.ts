import type { TextKey } from '../../data/texts';

export const iqLevels = ['VeryLow', 'Low', 'Normal', 'High', 'VeryHigh'] as const;
export type IqLevel = (typeof iqLevels)[number];

export const levelColors: Readonly<Record<IqLevel, string>> = {
  VeryLow: '#ff5b46',
  Low: '#ffa722',
  Normal: '#ffe22a',
  High: '#c8ff3c',
  VeryHigh: '#40ff00',
};

/* The tests' own scale. The levels have equal parts of it. */
const [start, end] = [55, 180];
const levelWidth = (end - start) / iqLevels.length;
export const levelEdges = [...iqLevels.map((_, i) => start + i * levelWidth), end];

/** How much of the way up the scale a score lies. */
export const shareOfScale = (score: number): number =>
  Math.min(1, Math.max(0, (score - start) / (end - start)));

/** The upper end belongs to the last level. */
export const iqLevelForScore = (score: number): IqLevel =>
  iqLevels[Math.min(iqLevels.length - 1, Math.floor(shareOfScale(score) * iqLevels.length))]!;

export const strengthKeysForLevel = (level: IqLevel): readonly TextKey[] =>
  ([1, 2, 3, 4] as const).map(number => `iqTestResultEnum${level}Strength${number}` as const);
