import type { TextKey } from '../../data/texts';

export const iqLevels = ['VeryHigh', 'High', 'Normal', 'Low', 'VeryLow'] as const;
export type IqLevel = (typeof iqLevels)[number];

/** What a level is drawn in, and its place on the scale in percent. */
export const levelLooks: Readonly<Record<IqLevel, { color: string; place: number }>> = {
  VeryHigh: { color: '#40ff00', place: 85 },
  High: { color: '#c8ff3c', place: 65 },
  Normal: { color: '#ffe22a', place: 45 },
  Low: { color: '#ffa722', place: 25 },
  VeryLow: { color: '#ff5b46', place: 5 },
};

export function iqLevelForScore(score: number): IqLevel {
  if (score < 55 || score > 200) return 'Normal';
  if (score >= 175) return 'VeryHigh';
  if (score >= 145) return 'High';
  if (score >= 110) return 'Normal';
  return score >= 85 ? 'Low' : 'VeryLow';
}

export const strengthKeysForLevel = (level: IqLevel): readonly TextKey[] =>
  ([1, 2, 3, 4] as const).map(number => `iqTestResultEnum${level}Strength${number}` as const);
