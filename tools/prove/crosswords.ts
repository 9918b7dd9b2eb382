import { readdirSync, readFileSync } from 'node:fs';
import { createRandom } from '../../src/base/random';
import { type CrosswordSet, readBoard, unitsOf } from '../../src/games/levels/words';
import { type Report, tableOf } from './proof';

const folder = 'public/assets/data/words';
const strokes = 200;

/** Shows for each language how its crosswords grow, and how often a thoughtless swipe finds a word. */
export function prove(): Report {
  const report: Report = { checked: 0, failures: [], notes: [] };
  const random = createRandom(1);
  for (const language of readdirSync(folder)) {
    const sets: CrosswordSet[] = JSON.parse(readFileSync(`${folder}/${language}/crosswords.json`, 'utf8'));
    const figures = sets.map((set, level) => {
      report.checked++;
      const wheel = unitsOf(set.wheel);
      const { cells, words } = readBoard(set.board);
      const texts = words.map(word => word.map(cell => cells[cell]).join(''));
      const swipe = () => random.shuffle(wheel).slice(0, random.between(2, wheel.length)).join('');
      const lucky = Array.from({ length: strokes }, swipe).filter(text => texts.includes(text)).length;
      if (lucky > strokes / 4) report.failures.push(`${language}, level ${level}: ${set.wheel} is no puzzle`);
      return [
        level,
        {
          letters: wheel.length,
          words: words.length,
          'letters in a word': words.flat().length / words.length,
          'bonus words': set.bonus.split(' ').filter(Boolean).length,
          '% of thoughtless swipes that find a word': (100 * lucky) / strokes,
        },
      ] as const;
    });
    report.notes.push(language, ...tableOf(figures));
  }
  return report;
}
