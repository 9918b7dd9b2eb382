import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { gameIds } from './base/games';

/** From the ground up. */
const layers = [
  'base',
  // What each game tells of itself.
  'games/facts',
  'monitoring',
  'data',
  'gateway',
  'config',
  'navigation',
  'device',
  'ui',
  'ads',
  'games/levels',
  'games/session',
  'games/kit',
  'games/scene',
  'games/<id>',
  // The files beside the folders.
  'games',
  'games/frame',
  'games/browse',
  'games/howToPlay',
  'streaks/model',
  'roadmap/model',
  'assessments/model',
  'today',
  'ads/service',
  'streaks',
  'notifications',
  'assessments',
  'dailyTasks',
  'today/screen',
  'roadmap',
  'copies',
  'profile',
  'progress',
  'leaderboard',
  'onboarding',
  'testers',
  'app',
];

const isFacts = (file: string) => /^games\/(\w+\/)?(facts|details)(\.ts)?$/.test(file);

function folderOf(file: string): string {
  if (isFacts(file)) return 'games/facts';
  const [folder, part, inside] = file.split('/');
  const inner = `${folder}/${part}`;
  return inside && (folder === 'games' || layers.includes(inner)) ? inner : folder!;
}

const heightOf = (folder: string): number =>
  layers.indexOf(gameIds.some(game => folder === `games/${game}`) ? 'games/<id>' : folder);

it('every folder leans only on those below it', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(file =>
    /\/.*\.tsx?$/.test(file),
  );
  const leanings = files.flatMap(file => {
    const text = readFileSync(`src/${file}`, 'utf8');
    // Those who read the facts say in their own types what they want to know.
    const code = isFacts(file) ? text.replace(/^import type .*$/gm, '') : text;
    return [...code.matchAll(/(?:from |import\()'(\.[^']+)'/g)].map(([, path]) => ({
      file,
      on: join(file, '..', path!),
    }));
  });
  const upwards = leanings.filter(({ file, on }) => {
    const [own, other] = [folderOf(file), folderOf(on)];
    return own !== other && !on.startsWith('..') && heightOf(other) >= heightOf(own);
  });
  expect(leanings.length).toBeGreaterThan(0);
  expect(upwards).toEqual([]);
});
