import { asDay, type Day } from '../base/clock';
import { type GameId, gameIds } from '../base/games';
import { isRecord } from '../base/read';
import { namesOf } from '../config/records';
import { within } from '../data/store';
import { currentBundle } from '../roadmap/model/entries';
import { doneGamesOf, isGameDoneOn, planOf, setPlan } from '../today/plan';
import type { CopyPart } from './part';

interface DayPlan {
  day: Day;
  games: readonly GameId[];
}

/** The games of today, once one of them is won: the day goes on where it was left. */
export const plan: CopyPart<DayPlan> = {
  write: (read, day) => (doneGamesOf(read, day).length > 0 ? { day, games: planOf(read, day) } : undefined),
  read(value) {
    const [day, games] = isRecord(value) ? [asDay(value.day), namesOf(gameIds)(value.games)] : [];
    return day && games && games.length > 0 ? { day, games } : undefined;
  },
  join(entries, theirs, today) {
    const read = within(entries);
    const stop = currentBundle(read)?.games ?? [];
    /** The plan of which more is done, then the one that leads along the path. */
    const rankOf = (games: readonly GameId[]) => {
      const done = games.filter(game => isGameDoneOn(read, game, today));
      return [done.length, games.filter(game => stop.includes(game)).length, ...games].join(' ');
    };
    if (theirs.day === today && rankOf(theirs.games) > rankOf(planOf(read, today))) {
      setPlan(entries, today, theirs.games);
    }
  },
};
