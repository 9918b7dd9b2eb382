import { computed } from '@preact/signals';
import { type Day, dayNumber, today } from '../base/clock';
import type { GameId } from '../base/games';
import { createRandom, seedOf } from '../base/random';
import { isRecord, type Reader } from '../base/read';
import { streakParamsV2 } from '../config/app';
import { namesOf } from '../config/records';
import { userId } from '../data/firstStart';
import { levelStatus } from '../data/levelStatus';
import { type Entries, live, type Read, stored, within } from '../data/store';
import { factsOf } from '../games/facts';
import { playableGames } from '../games/playable';
import { bundleAt, currentBundle } from '../roadmap/model/entries';
import { hasRoadmap, openGamesOf } from '../roadmap/model/rules';

type Plan = readonly GameId[];
type Plans = Readonly<Record<string, Plan>>;

const readPlans: Reader<Plans> = value =>
  isRecord(value)
    ? Object.fromEntries(
        Object.entries(value).map(([day, games]) => [day, namesOf(playableGames)(games) ?? []]),
      )
    : undefined;

/** The games of every day so far, by its number. */
const plans = stored<Plans>('userInfoBox', 'shownStreakGames', {}, readPlans);

const gamesPerDay = 3;

function comesByChance(game: GameId): boolean {
  const { isLong, takesLearning } = factsOf(game);
  return !isLong && !takesLearning;
}

/** The games of a day. Once kept they stay, whatever the path says by then. */
export const planOf = (read: Read, day: Day): Plan => read(plans)[dayNumber(day)] ?? filledUp(read, day, []);

/** Comes before everything else that a win changes: the plan is cut from the path as the day finds it. */
export function keepPlan(entries: Entries, { day }: { day: Day }): void {
  const read = within(entries);
  if (!read(plans)[dayNumber(day)]) setPlan(entries, day, planOf(read, day));
}

function setPlan(entries: Entries, day: Day, plan: Plan): void {
  entries.set(plans, { ...entries.get(plans), [dayNumber(day)]: plan });
}

/** Some games and what the path has next, never one twice. Where the path ends, chance takes over. */
function filledUp(read: Read, day: Day, games: Plan): Plan {
  const bundle = hasRoadmap() ? currentBundle(read) : undefined;
  const next = bundle
    ? [...openGamesOf(bundle), ...(bundleAt(read, bundle.bundleGlobalIndex + 1)?.games ?? [])]
    : streakParamsV2.value.onFirstOpen.filter(
        game => playableGames.includes(game) && !wasPlanned(read, game),
      );
  const plan = [...new Set([...games, ...next])].slice(0, gamesPerDay);
  return [...plan, ...gamesByChance(read, day, plan)];
}

const wasPlanned = (read: Read, game: GameId) => Object.values(read(plans)).some(plan => plan.includes(game));

/** New ones first, then those that weren't there the last time. */
function gamesByChance(read: Read, day: Day, plan: Plan): Plan {
  const lastPlan = Object.values(read(plans)).at(-1) ?? [];
  const free = createRandom(seedOf(day, read(userId)))
    .shuffle(playableGames)
    .filter(game => comesByChance(game) && !plan.includes(game) && !isGameDoneOn(read, game, day));
  const isNew = (game: GameId) => !wasPlanned(read, game);
  const others = free.filter(game => !isNew(game) && !lastPlan.includes(game));
  return [...free.filter(isNew), ...others].slice(0, gamesPerDay - plan.length);
}

export const isGameDoneOn = (read: Read, game: GameId, day: Day): boolean =>
  read(levelStatus)[game]?.some(level => level.day === day) ?? false;

export function isPlanDone(read: Read, day: Day): boolean {
  const plan = planOf(read, day);
  return plan.length > 0 && plan.every(game => isGameDoneOn(read, game, day));
}

/** Gives the day other games in place of those that weren't played yet. */
export function swapPlan(entries: Entries, day: Day): void {
  const read = within(entries);
  const done = planOf(read, day).filter(game => isGameDoneOn(read, game, day));
  setPlan(entries, day, [...done, ...gamesByChance(read, day, done)]);
}

/** One that no day has had yet, if there is any. */
export function suggestedGame(read: Read, day: Day): GameId | undefined {
  return gamesByChance(read, day, planOf(read, day).slice(0, gamesPerDay - 1))[0];
}

/** Follows a change of a bundle's games. What was played today stays. */
export function swapInPlan(entries: Entries, day: Day, before: Plan, after: Plan): void {
  const read = within(entries);
  const plan = planOf(read, day);
  const added = after.filter(game => !before.includes(game) && !plan.includes(game));
  const swapped = plan.flatMap(game => {
    const stays = after.includes(game) || !before.includes(game) || isGameDoneOn(read, game, day);
    return stays ? game : (added.shift() ?? []);
  });
  setPlan(entries, day, filledUp(read, day, swapped));
}

export const todayGames = computed(() => planOf(live, today.value));
export const doneTodayGames = computed(() =>
  todayGames.value.filter(game => isGameDoneOn(live, game, today.value)),
);
/** The one to play next; none once the day is done. */
export const nextTodayGame = computed(() =>
  todayGames.value.find(game => !doneTodayGames.value.includes(game)),
);
