import { readFileSync } from 'node:fs';
import { type Edge, joinEdges, readOutline } from '../../src/games/drawOneLine/outline';
import type { PictureData } from '../../src/games/drawOneLine/picture';
import pictures from '../../src/games/drawOneLine/pictures.json';
import { drawsAtRandom, easeOf } from '../oneLine/ease';
import { countForgiven, findFaults } from '../oneLine/prove';
import { growthOf } from './growth';
import { type Report, tableOf } from './proof';

const strokes = 50;
const stray = 12;

/** Every picture can be drawn in one stroke, also by a finger that wobbles, and they get harder. */
export function prove(): Report {
  const report: Report = { checked: 0, failures: [], notes: [] };
  const figures = pictures.v1.map((name, level) => {
    const data = readPicture(name);
    report.checked++;
    report.failures.push(...findFaults(data).map(fault => `${name}: ${fault}`));
    const edges = joinEdges(readOutline(data.outline));
    return [
      level,
      {
        'lines between crossings': edges.length,
        '% drawn by turning anywhere': 100 * easeOf(edges),
        '% forgiven to a finger that wobbles': (100 * countForgiven(edges, strokes, stray)) / strokes,
      },
    ] as const;
  });
  report.notes.push(...tableOf(figures));
  return report;
}

const readPicture = (name: string): PictureData =>
  JSON.parse(readFileSync(`public/assets/data/drawOneLine/${name}.json`, 'utf8'));

/** To see where a line leads, and to draw it. */
const secondsPerLine = 1.5;

export const growth = growthOf<readonly Edge[]>({
  game: 'drawOneLine',
  buildLevel: ({ level }) => joinEdges(readOutline(readPicture(pictures.v1[level]!).outline)),
  size: edges => edges.length,
  careful(edges, attempt) {
    attempt.spend(secondsPerLine * edges.length);
    attempt.answer(true);
  },
  isForgiving: true,
  // Begins anywhere, turns anywhere, and gives up where that leads nowhere.
  guesser(edges, attempt, random) {
    if (drawsAtRandom(edges, random)) attempt.answer(true);
    else attempt.giveUp();
  },
});
