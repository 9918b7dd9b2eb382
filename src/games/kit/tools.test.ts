import { afterEach, expect, it } from 'vitest';
import { noAds, practiceAds, useAdProvider } from '../../ads/ads';
import { Scope } from '../../base/scope';
import { GameController } from '../session/GameController';
import { readLaunch } from '../session/launch';
import type { SessionServices } from '../session/services';
import { levelStock } from './tools';

afterEach(() => useAdProvider(noAds));

async function openLevel() {
  const services = {
    loadLevel: async () => 1,
    log: () => {},
    offersTutorial: () => false,
  } as unknown as SessionServices;
  const session = new GameController({
    definition: { game: 'sudoku', createRound: () => 1, Board: () => null },
    launch: readLaunch({}),
    levelIndex: 1,
    difficulty: 'easy',
    rules: { points: 1, penalty: 0, pointsPerSecondLeft: 0 },
    services,
    pageScope: new Scope(),
  });
  await session.prepare();
  session.begin();
  return session;
}

it.each([
  ['rewarded', 1],
  ['closed', 0],
  ['unavailable', 0],
] as const)('an empty tool after an ad that ends %s', async (outcome, count) => {
  useAdProvider(practiceAds(outcome, 0));
  const session = await openLevel();
  const stock = levelStock(session, 'hint');
  stock.take();
  const refill = stock.refill();
  expect(session.acceptsMoves).toBe(false);
  await Promise.all([refill, stock.refill()]);
  expect(stock.count).toBe(count);
  expect(session.acceptsMoves).toBe(true);
});

it('keeps its count through the rounds of a level and starts anew with the next', async () => {
  const session = await openLevel();
  levelStock(session, 'showAgain', 'showAgain').take();
  expect(levelStock(session, 'showAgain', 'showAgain').count).toBe(0);
  expect(levelStock(await openLevel(), 'showAgain', 'showAgain').count).toBe(1);
});
