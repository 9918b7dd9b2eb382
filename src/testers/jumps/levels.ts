import { dayOf } from '../../base/clock';
import type { Difficulty, GameId } from '../../base/games';
import { type LevelStatus, levelStatus } from '../../data/levelStatus';
import { change } from '../../data/store';
import {
  moveAdaptiveLevel,
  saveSelectedDifficulty,
  storedAdaptiveLevel,
} from '../../games/session/difficulty';

/** Long ago, so that nothing counts for today. */
const played = { date: 1, day: dayOf(1), results: { score: 100, scoreV2: 100 } };

/** Makes a level, counted from 0, the next one of its game. Those before it keep their results, where they have any. */
export async function jumpToLevel(game: GameId, difficulty: Difficulty, level: number): Promise<void> {
  saveSelectedDifficulty(game, difficulty);
  moveAdaptiveLevel(game, level, level - (storedAdaptiveLevel(game) ?? level));
  await change(entries => {
    const status = entries.get(levelStatus);
    const known = status[game] ?? [];
    const levels = Array.from(
      { length: level },
      (_, index): LevelStatus => known[index] ?? { ...played, level: index },
    );
    entries.set(levelStatus, { ...status, [game]: levels });
  });
}
