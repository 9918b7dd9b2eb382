import { clock } from '../../base/clock';
import { factsOf, type GameId } from '../../base/games';
import { type GameLevelResult, levelStatus, playedLevelsOfGame } from '../../data/levelStatus';
import { t } from '../../data/texts';

/** The level to play next, counted from 0. */
export function currentLevelIndexOfGame(game: GameId): number {
  return Math.min(playedLevelsOfGame(game).length, factsOf(game).levels - 1);
}

/** How far the player has come: "Level 5/1325". */
export function gameLevelProgressText(game: GameId): string {
  return t('gamesScreenLevelText', { level: `${currentLevelIndexOfGame(game) + 1}/${factsOf(game).levels}` });
}

/** Keeps a finished level. In the first-start games a replay takes the place of the first level. */
export function recordLevel(game: GameId, isSourceOnboarding: boolean, results: GameLevelResult): void {
  const date = clock.now();
  levelStatus.update(status => {
    const levels = status[game] ?? [];
    if (isSourceOnboarding && levels.length > 0) {
      const first = levels.findIndex(({ level }) => level === 0);
      return { ...status, [game]: levels.with(first, { level: 0, date, results }) };
    }
    const level = Math.min(levels.length, factsOf(game).levels - 1);
    return { ...status, [game]: [...levels, { level, date, results }] };
  });
}
