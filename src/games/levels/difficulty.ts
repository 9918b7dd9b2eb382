import type { Difficulty } from '../../base/games';
import type { Random } from '../../base/random';
import type { GameLevelConfig } from '../../config/levels';

/** A level of a game, counted from 0, among all that the game has. */
export interface LevelPosition {
  difficulty: Difficulty;
  level: number;
  levelCount: number;
}

/** What the player has shown so far, for games that follow it. */
export interface PlayerForm {
  correct: number;
  wrong: number;
  /** The level that earlier answers have led to, if any. */
  storedLevel?: number | undefined;
}

/** How hard a level is, from 0 to 1: grows over the game's levels with a wave on top. */
export function difficultyCurveValue(config: GameLevelConfig, position: LevelPosition): number {
  const { growthRate, wavelength, amplitude } = config.difficultyControlParams;
  const progress = position.level / position.levelCount;
  const growth = growthRate === 0 ? progress : Math.expm1(progress * growthRate) / Math.expm1(growthRate);
  const wave = Math.sin((2 * Math.PI * position.level) / wavelength) * 0.5 + 0.5;
  const mix = wavelength === 0 ? growth : growth * (1 - amplitude) + amplitude * wave;
  const [low, high] = config.difficultyRanges[position.difficulty];
  return low + mix * (high - low);
}

/** The curve at the level that the player's answers point to. */
export function adaptiveDifficultyValue(
  config: GameLevelConfig,
  position: LevelPosition,
  form: PlayerForm,
): number {
  const moved = (form.correct - form.wrong) * config.difficultyControlParams.adaptiveSensitivity;
  const level = Math.trunc((form.storedLevel ?? position.level) + moved);
  return Math.min(1, Math.max(0, difficultyCurveValue(config, { ...position, level })));
}

export function levelDifficultyFraction(
  config: GameLevelConfig,
  position: LevelPosition,
  form: PlayerForm,
): number {
  return config.difficultyControlParams.isAdaptive
    ? adaptiveDifficultyValue(config, position, form)
    : difficultyCurveValue(config, position);
}

/** The level whose board sizes a game takes. */
export function parameterLevelIndex(config: GameLevelConfig, level: number, form: PlayerForm): number {
  return config.difficultyControlParams.isAdaptive ? (form.storedLevel ?? level) : level;
}

/** The board sizes that are meant for a level; where none are, the ones that stand as far in the list as it is hard. */
export function parameterCandidatesFor(
  config: GameLevelConfig,
  difficulty: Difficulty,
  level: number,
  fraction: number,
): (readonly number[])[] {
  const rules = config.levelConfig[difficulty];
  if (rules.length === 0) return [];
  const meant = rules.filter(({ range: [from, to, ...more] }) => {
    return from !== undefined && to !== undefined && more.length === 0 && from <= level && level < to;
  });
  if (meant.length > 0) return meant.map(rule => rule.sizes);
  const place = Math.min(rules.length - 1, Math.max(0, Math.trunc(fraction * rules.length)));
  return [rules[place]!.sizes];
}

/** One of the candidates, and another one than the round before had where there is a choice. */
export function chooseRoundParameters(
  candidates: readonly (readonly number[])[],
  previous: readonly number[] | undefined,
  random: Random,
): readonly number[] {
  if (candidates.length === 0) return [];
  const others = candidates.filter(sizes => String(sizes) !== String(previous));
  return random.pick(others.length > 0 ? others : candidates);
}
