import { today } from '../base/clock';
import type { GameId } from '../base/games';
import { levelsDone, playedLevelsOfGame } from '../data/levelStatus';
import type { TextKey } from '../data/texts';
import { progressPercent } from '../games/browse/progressPercent';
import { factsOf } from '../games/facts';

/** From the first badge to the last: each stands for a fifth of all levels. */
const badges = [
  'progressLevelBeginner',
  'progressLevelIntermediate',
  'progressLevelAdvanced',
  'progressLevelExpert',
  'progressLevelMaster',
] as const satisfies readonly TextKey[];
const badgeStep = 100 / badges.length;

export interface Figures {
  /** Finished levels. */
  done: number;
  percent: number;
  badge: TextKey;
  /** The next badge and the percents to it. The last badge has none. */
  next?: { badge: TextKey; percent: number };
}

export function figuresOf(done: number, total: number): Figures {
  const percent = progressPercent(done, total);
  // The badge counts whole percents, the shown ones are rounded up: the way to the next badge may be 0.
  const reached = Math.min(badges.length - 1, Math.floor(Math.round((100 * done) / total) / badgeStep));
  const badge = badges[reached + 1];
  return {
    done,
    percent,
    badge: badges[reached]!,
    next: badge && { badge, percent: (reached + 1) * badgeStep - percent },
  };
}

export function progressIn(games: readonly GameId[]): Figures {
  const sum = (count: (game: GameId) => number) => games.reduce((all, game) => all + count(game), 0);
  return figuresOf(
    sum(levelsDone),
    sum(game => factsOf(game).levels),
  );
}

export function levelsToday(games: readonly GameId[]): number {
  return games.flatMap(playedLevelsOfGame).filter(({ day }) => day === today.value).length;
}
