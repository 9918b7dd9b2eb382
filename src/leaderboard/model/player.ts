import { type SkillCategory, skillCategories } from '../../config/catalogue';
import type { CategoryScore } from '../../progress/categoryScores';

/** Somebody made up, who plays along on this device. */
export interface SamplePlayer {
  /** "user_" and a number, from which name and picture come. */
  readonly userId: string;
  readonly categoryStats: CategoryStats;
  /** When they came onto the board, in milliseconds since the epoch. */
  readonly since: number;
}

export type CategoryStats = Readonly<Record<SkillCategory, CategoryScore>>;

/** Kinds of pictures: an animal, or hair or a hat. The looks of a kind differ in their colours alone. */
export const pictureKinds = 50;
export const looksPerKind = 8;
export const samplePlayerCount = pictureKinds * looksPerKind;
export const idOfPlayer = (place: number): string => `user_${place}`;
export const placeOfPlayer = (userId: string): number => Number(userId.slice('user_'.length));
/** Players whose numbers are this far apart look alike. */
export const kindOfPicture = (place: number): number => place % pictureKinds;

export const statsOf = (stats: (category: SkillCategory) => CategoryScore): CategoryStats =>
  Object.fromEntries(skillCategories.map(category => [category, stats(category)])) as CategoryStats;

/** Points and levels of all skills together. */
export function sumOf(stats: CategoryStats): CategoryScore {
  const all = Object.values(stats);
  return {
    score: all.reduce((sum, { score }) => sum + score, 0),
    levels: all.reduce((sum, { levels }) => sum + levels, 0),
  };
}
