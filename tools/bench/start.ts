import { open } from '../../e2e/open';
import { inWords, longest, noteFirstView, openSlowPage, slowdown, type Task } from '../slowPage';

const runs = 5;
/** Milliseconds for what a first visit leaves to be done. */
const settling = 3000;

interface Start {
  firstPaint: number;
  firstView: number;
  during: Task[];
  after: Task[];
}

/** How long the app takes to stand for somebody who comes back, and what holds up the interface thread. */
export async function measure(): Promise<void> {
  const starts: Start[] = [];
  for (let run = 0; run < runs; run++) starts.push(await startOnce());
  const median = (of: (start: Start) => number) => starts.map(of).sort((a, b) => a - b)[runs >> 1]!;

  console.log(`\nStart with the processor slowed ${slowdown} times, median of ${runs}, in ms`);
  console.log(`first paint ${median(start => start.firstPaint).toFixed()}`);
  console.log(`first view  ${median(start => start.firstView).toFixed()}`);
  console.log(`longest task until the first view ${inWords(median(start => longest(start.during)))}`);
  console.log(`longest task after it, all tabs opened ${inWords(median(start => longest(start.after)))}`);
}

async function startOnce(): Promise<Start> {
  const { page, address, tasks } = await openSlowPage();
  const seen = await noteFirstView(page, 'tabBarScreen');
  await open(page, undefined, address);
  await page.waitForFunction(() => navigator.serviceWorker.controller, undefined, { timeout: 120_000 });
  await page.waitForTimeout(settling);
  await page.reload();
  // The app's work in idle moments belongs to the start as well.
  await page.waitForTimeout(3000);
  const firstView = await seen();
  const firstPaint = await page.evaluate(
    () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? 0,
  );
  const starting = await tasks();

  const tabs = await page.getByRole('navigation').getByRole('button').all();
  // The test tool's own work on the page doesn't count.
  await tasks();
  for (const tab of tabs) {
    await tab.tap();
    await page.waitForTimeout(700);
  }
  const opening = await tasks();
  await page.context().close();
  return {
    firstPaint,
    firstView,
    during: starting.filter(task => task.at < firstView),
    after: [...starting.filter(task => task.at >= firstView), ...opening],
  };
}
