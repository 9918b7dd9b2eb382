import { open } from '../../e2e/open';
import { builtGames } from '../../e2e/sights';
import type { GameId } from '../../src/base/games';

import { runApp } from '../app';
import { inWords, longest, openSlowPage, slowdown } from '../slowPage';

/** Where the board is tapped, as parts of its width and height. */
const moves = [
  [0.3, 0.3],
  [0.6, 0.45],
  [0.5, 0.7],
  [0.2, 0.85],
] as const;

/** What holds up the interface thread while a game opens and while it is played. */
export async function measure(): Promise<void> {
  await runApp();
  console.log(`\nLongest task with the processor slowed ${slowdown} times, in ms`);
  console.log(`${' '.repeat(18)}${'opening'.padStart(12)}${'moves'.padStart(12)}`);
  for (const game of builtGames) {
    const { opening, playing } = await playOnce(game);
    console.log(game.padEnd(18) + inWords(opening).padStart(12) + inWords(playing).padStart(12));
  }
}

async function playOnce(game: GameId): Promise<{ opening: number; playing: number }> {
  const { page, address, tasks } = await openSlowPage();
  // Someone who knows the game: no explanations stand in the way.
  const stored = {
    'userInfoBox/tutorialStatus': [game],
    'userInfoBox/levelStatus': { [game]: [{ level: 0, date: 1 }] },
  };
  await open(page, { route: '/gameIntro', args: { game }, stored }, address);
  const start = page.getByTestId('startButton');
  await start.waitFor();
  await page.waitForTimeout(2000);
  await tasks();
  await start.tap();
  const board = page.getByTestId('gameBoard');
  await board.waitFor();
  await page.waitForTimeout(1500);
  const opening = longest(await tasks());

  const { x, y, width, height } = (await board.boundingBox())!;
  for (const [across, down] of moves) {
    await page.touchscreen.tap(x + width * across, y + height * down);
    await page.waitForTimeout(400);
  }
  const playing = longest(await tasks());
  await page.context().close();
  return { opening, playing };
}
