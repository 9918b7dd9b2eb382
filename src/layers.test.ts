import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { gameIds } from './base/games';

/** Each layer may only import from the ones before it. */
const layers = [
  'base',
  // Static data about each game.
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
  // Files directly in `src/games`.
  'games',
  'games/frame',
  'games/browse',
  'games/howToPlay',
  'streaks/model',
  'assessments/model',
  'roadmap/model',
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

const levelOf = (folder: string): number =>
  layers.indexOf(gameIds.some(game => folder === `games/${game}`) ? 'games/<id>' : folder);

it('folders only import from lower layers', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(file =>
    /\/.*\.tsx?$/.test(file),
  );
  const imports = files.flatMap(file => {
    const text = readFileSync(`src/${file}`, 'utf8');
    // Facts may import types from any layer: those describe their fields.
    const code = isFacts(file) ? text.replace(/^import type .*$/gm, '') : text;
    return [...code.matchAll(/(?:from |import\()'(\.[^']+)'/g)].map(([, path]) => ({
      file,
      target: join(file, '..', path!),
    }));
  });
  const violations = imports.filter(({ file, target }) => {
    const [folder, targetFolder] = [folderOf(file), folderOf(target)];
    const isOutside = target.startsWith('..');
    return folder !== targetFolder && !isOutside && levelOf(targetFolder) >= levelOf(folder);
  });
  expect(imports.length).toBeGreaterThan(0);
  expect(violations).toEqual([]);
});
