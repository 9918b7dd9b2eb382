import { addDays, type Day } from '../base/clock';
import { type GameId, gameIds } from '../base/games';
import { type LevelStatus, levelStatus, readLevels } from '../data/levelStatus';
import { type Read, within } from '../data/store';
import { factsOf } from '../games/facts';
import type { CopyPart } from './part';

type Levels = Partial<Record<GameId, LevelStatus[]>>;

/** In each game the one leads who has come further. */
export const levels: CopyPart<Levels> = {
  write: wonLevels,
  read: readLevels,
  join(entries, theirs, day) {
    const own = wonLevels(within(entries));
    const joined = { ...own };
    for (const game of gameIds) {
      const others = (theirs[game] ?? []).slice(0, 2 * factsOf(game).levels).map(believed(day));
      const mine = own[game] ?? [];
      const [longer, shorter] = mine.length < others.length ? [others, mine] : [mine, others];
      if (others.length > 0) joined[game] = longer.map((level, i) => joinLevels(level, shorter[i]));
    }
    entries.set(levelStatus, joined);
  },
};

/** More than any configuration has ever paid for a level. */
const mostPoints = (index: number) => 10_000 + 1000 * index;

/** Who claims more, or a day that is still to come, gets what is possible. */
const believed =
  (today: Day) =>
  (level: LevelStatus, index: number): LevelStatus => {
    const { results, date, day } = level;
    const points = results?.scoreV2;
    const earned = points && Math.min(Math.max(0, points), mostPoints(index));
    const isToCome = Math.max(date, Date.parse(day)) >= Date.parse(addDays(today, 2));
    return {
      ...level,
      ...(isToCome && { day: today, date: Date.parse(today) }),
      ...(earned !== points && { results: { ...results, scoreV2: earned } }),
    };
  };

function wonLevels(read: Read): Levels {
  return readLevels(read(levelStatus)) ?? {};
}

/** A level that was won twice keeps the better result, and the later day: today's games stay done. */
function joinLevels(one: LevelStatus, other: LevelStatus | undefined): LevelStatus {
  if (!other) return one;
  const { results } = isBetter(other, one) ? other : one;
  return { ...(other.date > one.date ? other : one), results };
}

/** Of two that have earned the same, always the same one. */
function isBetter({ results: one }: LevelStatus, { results: other }: LevelStatus): boolean {
  const ahead = (one?.scoreV2 ?? 0) - (other?.scoreV2 ?? 0);
  return ahead === 0 ? JSON.stringify(one ?? 0) > JSON.stringify(other ?? 0) : ahead > 0;
}
