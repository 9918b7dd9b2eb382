import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { gameIds } from '../base/games';
import { isRoundGame } from './facts';
import { buildLevel } from './levels/builders';
import { makeRequest } from './levels/makeRequest';
import { loadGame } from './loadGame';
import { endGameClock, playTestLevel, serveLevelFiles, startGameClock } from './session/testSession';

beforeEach(() => {
  startGameClock();
  serveLevelFiles();
});
afterEach(endGameClock);

/** A picture is drawn in one stroke: there is nothing in between to come back to. */
const games = gameIds.filter(game => !isRoundGame(game) && game !== 'drawOneLine');

it.each(games)('a level of %s goes on after a reload where it was', async game => {
  const definition = await loadGame(game);
  const place = { difficulty: 'easy', level: 0, round: 0, seed: 5, language: 'en-US' } as const;
  const level = await buildLevel(game, makeRequest(game, place));
  const { session } = await playTestLevel(definition, level, { hasTutorial: true });
  const untouched = session.snapshot.state;
  // The demonstration makes real moves, unless it waits for the player's.
  await vi.advanceTimersByTimeAsync(30_000);
  const { snapshot } = session;
  if (!session.tutorial.isPlayersTurn.peek()) expect(snapshot.state).not.toEqual(untouched);

  const saved = structuredClone(snapshot);
  const { session: restored } = await playTestLevel(definition, undefined, { hasTutorial: true, saved });
  expect(restored.snapshot).toEqual(snapshot);
  expect(restored.phase.peek()).toBe('playing');
});
