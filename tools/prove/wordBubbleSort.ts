import { readdirSync, readFileSync } from 'node:fs';
import { createRandom } from '../../src/base/random';
import { readLevel } from '../../src/games/wordBubbleSort/level';
import { beginSorting, burst, categoryOf, isFull, pour, release } from '../../src/games/wordBubbleSort/rules';
import { type Figures, type Report, tableOf } from './proof';

const folder = 'public/assets/data/words';
/** More have no room on a small phone. */
const mostAtOnce = 20;

/** Joins any two bubbles that belong together until all have burst: there must always be two, and never too many. */
export function prove(): Report {
  const report: Report = { checked: 0, failures: [], notes: [] };
  const figures: (readonly [level: number, Figures])[] = [];
  for (const language of readdirSync(folder)) {
    const levels = JSON.parse(readFileSync(`${folder}/${language}/wordBubbleSort.json`, 'utf8'));
    for (const [number, content] of levels.entries()) {
      report.checked++;
      const found = play({ language, ...readLevel(content) }, number);
      if (typeof found === 'string') report.failures.push(`${language}, level ${number}: ${found}`);
      else figures.push([number, found]);
    }
  }
  report.notes.push(...tableOf(figures));
  return report;
}

function play(level: Parameters<typeof release>[0], seed: number): string | Figures {
  const random = createRandom(seed);
  let state = beginSorting(level);
  let most = 0;
  while (state.done.length < level.categories.length) {
    const { bubbles } = state;
    most = Math.max(most, bubbles.length);
    if (most > mostAtOnce) return `${most} bubbles at once`;
    const kindOf = ([first]: readonly number[]) => categoryOf(level, first!);
    const pairs = bubbles.flatMap((one, i) =>
      bubbles.slice(i + 1).flatMap(other => (kindOf(one) === kindOf(other) ? [[one, other] as const] : [])),
    );
    if (pairs.length === 0) return 'nothing belongs together';
    const [from, to] = random.pick(pairs);
    state = pour(state, from, to);
    const full = state.bubbles.find(words => isFull(level, words));
    if (full) state = release(level, burst(level, state, full));
  }
  return { categories: level.categories.length, words: level.words.length, 'most bubbles at once': most };
}
